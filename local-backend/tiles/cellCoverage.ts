import { featureCollection } from '@turf/helpers';

import { grid, towns } from '../region';
import { layer } from './layer';
import { areaWhere } from './shapes';

/** How far a mast in a town reaches, in degrees, and which towns a carrier leaves out. */
const carriers = { verizon: [0.3, 99], att: [0.25, 4], tmobile: [0.22, 3], uscellular: [0.16, 5] } as const;

const { box } = grid;
const frame = { west: box.w - 0.3, north: box.n + 0.3, step: 0.02, columns: 156, rows: 111 };

/** Two tilesets for each carrier, which each hold one layer of the same name. Voices reach further than data. */
export const coverageLayers = Object.fromEntries(
  Object.entries(carriers).flatMap(([carrier, [reach, gap]]) =>
    (['data', 'voice'] as const).map((kind) => {
      const id = `${carrier}-${kind}`;
      const masts = towns.features.filter((_, i) => i % gap !== gap - 1);
      const radius = kind === 'voice' ? reach * 1.3 : reach;
      const signal = (lon: number, lat: number) =>
        Math.max(
          ...masts.map(({ properties, geometry: { coordinates } }) => {
            const [east, north] = [(lon - coordinates[0]!) * 0.7, lat - coordinates[1]!];
            return radius * (1.7 - properties.symbolrank / 14) - Math.hypot(east, north);
          }),
        );
      const build = () =>
        featureCollection([{ type: 'Feature' as const, properties: {}, geometry: areaWhere(frame, signal) }]);
      return [id, layer(id, build)];
    }),
  ),
);
