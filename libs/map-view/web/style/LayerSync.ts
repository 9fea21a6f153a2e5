/*
 * Brings the map's layers in line with the wanted nodes, with `applied` as the record of what was
 * done. After `reset`, each pass calls `remove` before the sources change and `apply` after,
 * because a layer has to leave before its source and can only come once the source is there.
 * `apply` adds, then writes changed values, then sorts. Layers of the base style are never added,
 * moved or removed here: only their values change, and `original` puts them back.
 */
import type { LayerSpecification, Map as MapLibreMap } from 'maplibre-gl';

import { isEqual } from '../isEqual';
import { changeValues, currentValues, merge, noValues, valuesOf, type LayerValues } from './layerValues';
import type { LayerNode } from './nodes';
import { orderLayers } from './orderLayers';
import type { SyncCounters } from './StyleSync';

type AppliedLayer = {
  node: LayerNode;
  values: LayerValues;
  /** Of a layer of the base style: what we changed, as it was before. */
  original: LayerValues;
};

/**
 * When one of these differs, updating in place won't do: `remove` undoes the old layer and `apply`
 * starts afresh.
 */
const isSameLayer = (one: LayerNode, other: LayerNode) =>
  one.type === other.type &&
  one.existing === other.existing &&
  one.sourceID === other.sourceID &&
  one.sourceLayerID === other.sourceLayerID;

/**
 * The zoom defaults are those of `valuesOf`, so the recorded values match what the map was given.
 */
const styleLayer = (node: LayerNode, { paint, layout }: LayerValues) =>
  ({
    id: node.id,
    type: node.type,
    source: node.sourceID,
    ...(node.sourceLayerID && { 'source-layer': node.sourceLayerID }),
    ...(node.filter && { filter: node.filter }),
    minzoom: node.minZoomLevel ?? 0,
    maxzoom: node.maxZoomLevel ?? 24,
    paint,
    layout,
  }) as LayerSpecification;

/** Adds, changes, moves and removes our layers, and restyles those of the base style. */
export class LayerSync {
  private applied = new Map<string, AppliedLayer>();
  private base: string[] = [];

  constructor(
    private readonly map: MapLibreMap,
    private readonly counters: SyncCounters,
  ) {}

  /** A new base style has none of our layers. */
  reset() {
    this.applied.clear();
    // Has to be read before any of our layers is added, or they would pass for base layers.
    this.base = this.map.getLayersOrder();
  }

  /** Takes away the layers that are no longer wanted, and those of sources that are about to go. */
  remove(wanted: Map<string, LayerNode>, outdatedSources: Set<string>) {
    for (const [id, { node, values, original }] of this.applied) {
      const next = wanted.get(id);
      if (next && isSameLayer(next, node) && !outdatedSources.has(node.sourceID ?? '')) continue;
      if (node.existing) this.counters.writes += changeValues(this.map, id, values, original);
      else if (this.map.getLayer(id)) {
        this.map.removeLayer(id);
        this.counters.writes += 1;
      }
      this.applied.delete(id);
    }
  }

  apply(wanted: Map<string, LayerNode>) {
    const nodes = [...wanted.values()];
    // A layer whose source isn't on the map is left for a later pass.
    const own = nodes.filter(
      ({ existing, sourceID }) => !existing && sourceID && this.map.getSource(sourceID),
    );
    const order = orderLayers(this.base, own);
    // Last first, so that `add` can find the later layers on the map and insert below them.
    for (const node of own.toReversed()) this.add(node, order);
    for (const node of nodes) if (this.map.getLayer(node.id)) this.change(node);
    this.sort(order, new Set(own.map(({ id }) => id)));
  }

  private add(node: LayerNode, order: string[]) {
    const applied = this.applied.get(node.id);
    // A layer that the map refused is offered again only when it has changed.
    if (applied && (this.map.getLayer(node.id) || isEqual(applied.node, node))) return;
    const values = valuesOf(node);
    // The nearest higher layer that is really there: in the order a, b, c with b absent, a goes
    // below c. Without one, the layer lands on top.
    const above = order.slice(order.indexOf(node.id) + 1).find((id) => this.map.getLayer(id));
    this.map.addLayer(styleLayer(node, values), above);
    this.applied.set(node.id, { node, values, original: noValues() });
    this.counters.writes += 1;
  }

  private change(node: LayerNode) {
    const { id, existing } = node;
    const applied = this.applied.get(id) ?? { node: undefined, values: noValues(), original: noValues() };
    // `add` records this very node, so a layer that was just added is done.
    if (applied.node === node) return;
    const wanted = valuesOf(node);
    // The first value seen has to win. If the base has width 1 and we set 3 and then 5, the map
    // reads 3 the second time, but the recorded 1 lies over it.
    const original = existing
      ? merge(currentValues(this.map, id, wanted), applied.original)
      : applied.original;
    // A property that the node no longer names falls back to its base value, or to unset on our
    // own layers.
    const values = merge(original, wanted);
    this.counters.writes += changeValues(this.map, id, applied.values, values);
    this.applied.set(id, { node, values, original });
  }

  private sort(order: string[], own: Set<string>) {
    const wanted = order.filter((id) => this.map.getLayer(id));
    const current = this.map.getLayersOrder();
    // From the top down, each layer is placed under a neighbour already dealt with. With a, b, c
    // wanted and b, a, c present, b moves below c, and then a is right without a move.
    for (const [index, id] of [...wanted.entries()].toReversed()) {
      const above = wanted[index + 1];
      const at = current.indexOf(id);
      if (!own.has(id) || current[at + 1] === above) continue;
      this.map.moveLayer(id, above);
      // Repeats the move in the local copy, which later turns of the loop compare with.
      current.splice(at, 1);
      current.splice(above ? current.indexOf(above) : current.length, 0, id);
      this.counters.writes += 1;
    }
  }
}
