/*
 * Keeps our sources in step with the wanted nodes; `applied` holds those that we added. The caller
 * asks for `outdated`, takes the layers off those sources, and only then calls `remove` and
 * `apply`, because MapLibre doesn't remove a source that a layer still uses. A changed spec means
 * a new source, while changed data is set on the present one and leaves its layers alone.
 */
import type { GeoJSONSource, GeoJSONSourceSpecification, Map as MapLibreMap } from 'maplibre-gl';

import { isEqual } from '../isEqual';
import type { SourceNode } from './nodes';
import type { SyncCounters } from './StyleSync';

type Data = GeoJSONSourceSpecification['data'];

/** Adds and removes our sources, and gives them new data. */
export class SourceSync {
  private applied = new Map<string, SourceNode>();

  constructor(
    private readonly map: MapLibreMap,
    private readonly counters: SyncCounters,
  ) {}

  reset() {
    this.applied.clear();
  }

  /** The sources that have to go, because nobody wants them or because they have a new address. */
  outdated(wanted: Map<string, SourceNode>): Set<string> {
    const gone = [...this.applied].filter(([id, node]) => !isEqual(wanted.get(id)?.spec, node.spec));
    return new Set(gone.map(([id]) => id));
  }

  remove(ids: Set<string>) {
    for (const id of ids) {
      this.map.removeSource(id);
      this.applied.delete(id);
      this.counters.writes += 1;
    }
  }

  apply(wanted: Map<string, SourceNode>) {
    for (const [id, node] of wanted) {
      const applied = this.applied.get(id);
      if (!applied) this.add(node);
      else if (!isEqual(applied.data, node.data)) this.setData(id, node.data);
      // Only for sources recorded before: `add` records its own, and must leave out an id that the
      // base style holds, or `remove` would later take that source away.
      if (applied) this.applied.set(id, node);
    }
  }

  private add(node: SourceNode) {
    const { id, spec, data } = node;
    if (this.map.getSource(id)) {
      console.warn(`Map: the base style has a source "${id}" too. Choose another id, or say "existing".`);
      return;
    }
    this.map.addSource(id, spec.type === 'geojson' && data ? { ...spec, data } : spec);
    this.applied.set(id, node);
    this.counters.writes += 1;
  }

  private setData(id: string, data: Data | undefined) {
    if (!data) return;
    void this.map.getSource<GeoJSONSource>(id)?.setData(data);
    this.counters.writes += 1;
  }
}
