import type { Map as MapLibreMap } from 'maplibre-gl';

import { isEqual } from '../isEqual';
import type { TerrainNode } from './nodes';

/** Raises the relief, but only while the camera is pitched: seen from above it shows nothing and costs much. */
export class TerrainSync {
  private applied: TerrainNode | undefined;

  constructor(private readonly map: MapLibreMap) {}

  reset() {
    this.applied = undefined;
  }

  /** Before their source goes. */
  remove(outdatedSources: Set<string>) {
    if (this.applied && outdatedSources.has(this.applied.sourceID)) this.set(undefined);
  }

  apply(node: TerrainNode | undefined) {
    const visible = node && this.map.getPitch() > 0 && this.map.getSource(node.sourceID) ? node : undefined;
    if (!isEqual(visible, this.applied)) this.set(visible);
  }

  private set(node: TerrainNode | undefined) {
    this.applied = node;
    this.map.setTerrain(node ? { source: node.sourceID, exaggeration: node.exaggeration } : null);
  }
}
