import type { Feature, Point } from 'geojson';

import type { System } from './nativeModules';
import { adopt } from './standIn';

interface Pack {
  bounds: number[];
  metadata: { name: string; _rnmapbox: { styleURI: string; tilesets: string[]; zoomRange: number[] } };
  /** What the running app knows of. */
  tilesets: string[];
  loaded: string[];
  completed: number;
  required: number;
}

interface Options {
  styleURL: string;
  tilesets: string[];
  minZoom: number;
  maxZoom: number;
  bounds: string;
  metadata: string;
}

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** The SDK's store of offline maps, with one that the last run of the app has left unfinished. */
export const createOfflineMaps = (system: System, emit: (name: string, event: object) => void) => {
  const tilesets = ['mapbox://rivers', 'mapbox://places'];
  const interrupted: Pack = {
    bounds: [-111.6, 45.5, -111.8, 45.3],
    metadata: {
      name: 'Interrupted',
      _rnmapbox: { styleURI: 'mapbox://styles/mapbox/outdoors-v12', tilesets, zoomRange: [7, 11] },
    },
    // Android reads back a pack's style, bounds and zooms, but not these.
    tilesets: system === 'android' ? [] : tilesets,
    loaded: [],
    completed: 4,
    required: 10,
  };
  const packs = new Map([[interrupted.metadata.name, interrupted]]);

  const statusOf = (name: string) => {
    const { completed, required } = packs.get(name)!;
    return adopt({
      name,
      state: completed === required ? 'complete' : 'active',
      percentage: (completed * 100) / required,
      completedResourceCount: completed,
      requiredResourceCount: required,
    });
  };

  const load = async (name: string) => {
    const pack = packs.get(name)!;
    // It reports before it knows how much there is to load.
    for (const [completed, required] of [
      [0, 0],
      [5, 10],
      [10, 10],
    ] as const) {
      await wait(200);
      if (completed === 10) pack.loaded = pack.tilesets;
      Object.assign(pack, { completed, required });
      emit('MapboxOfflineRegionProgress', adopt({ payload: statusOf(name) }));
    }
  };

  const createPack = async ({ styleURL, minZoom, maxZoom, ...options }: Options) => {
    const made = { styleURI: styleURL, tilesets: options.tilesets, zoomRange: [minZoom, maxZoom] };
    const metadata = { ...JSON.parse(options.metadata), _rnmapbox: made };
    const corners: Feature<Point>[] = JSON.parse(options.bounds).features;
    packs.set(metadata.name, {
      bounds: corners.flatMap(({ geometry }) => geometry.coordinates),
      metadata,
      tilesets: options.tilesets,
      loaded: [],
      completed: 0,
      required: 0,
    });
    void load(metadata.name);
    return adopt({ bounds: options.bounds, metadata: options.metadata });
  };

  return {
    packs,
    module: {
      getPacks: async () =>
        [...packs].map(([name, { bounds, metadata }]) =>
          adopt({ ...statusOf(name), bounds, metadata: JSON.stringify(metadata) }),
        ),
      getPackStatus: async (name: string) => statusOf(name),
      resumePackDownload: async (name: string) => void load(name),
      createPack,
    },
  };
};
