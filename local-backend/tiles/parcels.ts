import { featureCollection } from '@turf/helpers';
import type { Feature, Polygon } from 'geojson';

import { hash } from '../raster/noise';
import { grid } from '../region';
import { heightAt } from './heightAt';
import { layer } from './layer';

interface Owner {
  owner?: string;
  lbcs_ownership?: number;
  lbcs_activity?: number;
  lbcs_function?: number;
  usedesc: string;
}

const publicOwners: Owner[] = [
  { owner: 'USA FOREST SERVICE', lbcs_ownership: 4200, usedesc: 'Forest' },
  { owner: 'BUREAU OF LAND MANAGEMENT', lbcs_ownership: 4200, usedesc: 'Rangeland' },
  { owner: 'STATE OF MONTANA', usedesc: 'State trust land' },
  { lbcs_activity: 7100, usedesc: 'Recreation' },
];
const privateOwners: Owner[] = [
  { owner: 'LAZY HERON RANCH LLC', lbcs_ownership: 1000, usedesc: 'Agricultural' },
  { owner: 'ESTATE OF J MILLER', usedesc: 'Residential' },
  { owner: 'MADISON COUNTY', usedesc: 'Road yard' },
  { owner: 'COTTONWOOD RIVERFRONT LLC', lbcs_ownership: 1100, usedesc: 'Residential' },
  { owner: 'O’NEILL FAMILY TRUST', usedesc: 'Agricultural' },
  { lbcs_function: 9000, usedesc: 'Agricultural' },
  { usedesc: 'Unknown' },
];

/** Degrees to the sides of a parcel: half a mile. */
const [width, height] = [0.0102, 0.0072];
const { box } = grid;

const parcel = (column: number, row: number): Feature<Polygon> => {
  const [west, south] = [box.w + column * width, box.s + row * height];
  const [east, north] = [west + width, south + height];
  // Two or three neighbours often belong together.
  const chance = hash(column >> 1, row);
  const owners = heightAt(west, south) > 1850 + 200 * chance ? publicOwners : privateOwners;
  const id = row * 1000 + column;
  return {
    type: 'Feature',
    id,
    properties: { ogc_fid: id, ...owners[Math.floor(chance * owners.length)]! },
    geometry: {
      type: 'Polygon',
      coordinates: [
        [
          [west, south],
          [east, south],
          [east, north],
          [west, north],
          [west, south],
        ],
      ],
    },
  };
};

const columns = Math.floor((box.e - box.w) / width);
const rows = Math.floor((box.n - box.s) / height);

/** Who owns the land. The service names the layer by its own id, which is a setting of the app. */
export const parcelLayer = (id: string) =>
  layer(
    id,
    () =>
      featureCollection(
        Array.from({ length: columns * rows }, (_, i) => parcel(i % columns, Math.floor(i / columns))),
      ),
    { maxZoom: 18, from: 12 },
  );
