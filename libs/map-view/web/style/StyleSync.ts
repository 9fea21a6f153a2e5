import type { Map as MapLibreMap } from 'maplibre-gl';

import { ImageSync } from './ImageSync';
import { LayerSync } from './LayerSync';
import type { ExistingSourceNode, LayerNode, MapNode, SourceNode } from './nodes';
import { SourceSync } from './SourceSync';
import { TerrainSync } from './TerrainSync';

export type SyncCounters = { passes: number; milliseconds: number; writes: number };
type PressableSource = { source: SourceNode | ExistingSourceNode; layerIDs: string[] };

const ofKind = <Kind extends MapNode['kind']>(nodes: MapNode[], kind: Kind) =>
  nodes.filter((node): node is Extract<MapNode, { kind: Kind }> => node.kind === kind);
const byID = <Node extends { id: string }>(nodes: Node[]) => new Map(nodes.map((node) => [node.id, node]));

/**
 * The one place that touches the map's style. Components only say what they want; after each React commit one pass
 * compares that with what the map has. So the order of mounting, a slow style and a change of the base style don't
 * matter. Each component renders a hidden element, and the order of those elements is the order of declaration.
 */
export class StyleSync {
  readonly counters: SyncCounters = { passes: 0, milliseconds: 0, writes: 0 };
  private readonly nodes = new Map<Element, MapNode>();
  private readonly images: ImageSync;
  private readonly sources: SourceSync;
  private readonly layers: LayerSync;
  private readonly terrain: TerrainSync;
  private ready = false; // whether there is a base style to draw on
  private scheduled = false;

  constructor(
    private readonly map: MapLibreMap,
    private readonly root: Element,
  ) {
    this.images = new ImageSync(map);
    this.sources = new SourceSync(map, this.counters);
    this.layers = new LayerSync(map, this.counters);
    this.terrain = new TerrainSync(map);

    const reordered = new MutationObserver(() => this.schedule()); // keyed children that only change places
    reordered.observe(root, { childList: true, subtree: true });
    map.on('pitchend', () => this.schedule());
    map.on('style.load', () => {
      for (const part of [this.sources, this.layers, this.terrain]) part.reset();
      this.ready = true;
      this.pass();
    });
    // React cleans up the map before the components inside it.
    map.on('remove', () => {
      this.ready = false;
      this.images.forget();
      reordered.disconnect();
    });
  }

  set(element: Element, node: MapNode) {
    this.nodes.set(element, node);
    this.schedule();
  }

  delete(element: Element) {
    this.nodes.delete(element);
    this.schedule();
  }

  /** Call it before the base style changes: until the new one has loaded, the map takes no layers. */
  pause() {
    this.ready = false;
  }

  get hasBaseStyle() {
    return this.ready;
  }

  /** The sources that want to be pressed, with those of their layers that are on the map. */
  pressableSources(): PressableSource[] {
    const elements = this.elements();
    return elements.flatMap((element) => {
      const source = this.nodes.get(element);
      if (!source || !('onPress' in source) || !source.onPress) return [];
      const inside = elements.filter((other) => element.contains(other)).map((each) => this.nodes.get(each)!);
      const layerIDs = ofKind(inside, 'layer').map(({ id }) => id);
      return [{ source, layerIDs: layerIDs.filter((id) => this.map.getLayer(id)) }];
    });
  }

  private elements() {
    return [...this.root.querySelectorAll('map-node')].filter((element) => this.nodes.has(element));
  }

  private schedule() {
    if (this.scheduled) return;
    this.scheduled = true;
    queueMicrotask(() => {
      this.scheduled = false;
      if (this.ready) this.pass();
    });
  }

  private pass() {
    const start = performance.now();
    const nodes = this.elements().map((element) => this.nodes.get(element)!);
    const sources: Map<string, SourceNode> = byID(ofKind(nodes, 'source'));
    const layers: Map<string, LayerNode> = byID(ofKind(nodes, 'layer'));

    for (const { images } of ofKind(nodes, 'images')) this.images.apply(images);
    const outdated = this.sources.outdated(sources);
    this.layers.remove(layers, outdated);
    this.terrain.remove(outdated);
    this.sources.remove(outdated);
    this.sources.apply(sources);
    this.layers.apply(layers);
    this.terrain.apply(ofKind(nodes, 'terrain').at(-1));

    this.counters.passes += 1;
    this.counters.milliseconds += performance.now() - start;
  }
}
