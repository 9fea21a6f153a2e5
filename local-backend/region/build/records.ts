/*
 * Turns the plain records of the build into GeoJSON features. Whatever only shapes the geometry is
 * taken out first, and the rest of the record passes into the properties. Spots become longitude
 * and latitude here, while points arrive already converted. Rivers and lakes start with zero
 * counters, which placePlaces raises later on the same properties object.
 */
import type { Feature, LineString, Point, Polygon } from 'geojson';

import type {
  GaugeProperties,
  LakeProperties,
  PlaceProperties,
  RiverProperties,
  WaterCounts,
} from '../types';
import { type Spot, toLonLat } from './frame';
import { lengthOf } from './line';
import { uuid } from './random';
import { lakeSpeciesOf, speciesOf } from './species';

/**
 * Spread into every feature, so each has counters of its own; handing out this object itself would
 * add up all waters together.
 */
const noCounts: WaterCounts = {
  boat_ramp: 0,
  access: 0,
  campsite: 0,
  retail: 0,
  lodging: 0,
  amenities: 0,
  rapidMaxClass: 0,
};

interface Water {
  id: number;
  name: string;
  states: string;
  country?: string;
}

/**
 * Spots are in kilometres and len is in metres, as text: 12.3456 km becomes "12346".
 */
export const riverFeature = ({
  line,
  order,
  ...water
}: Water & { line: Spot[]; order: number }): Feature<LineString, RiverProperties> => {
  const id = uuid(0, water.id);
  return {
    type: 'Feature',
    id: water.id,
    properties: {
      ...water,
      uuid: id,
      river_id: id,
      len: String(Math.round(lengthOf(line) * 1000)),
      stream_order: order,
      species: speciesOf(water.id),
      ...noCounts,
    },
    geometry: { type: 'LineString', coordinates: line.map(toLonLat) },
  };
};

export const lakeFeature = ({
  ring,
  area,
  ...water
}: Water & { ring: Spot[]; area: number; watertype: string }): Feature<Polygon, LakeProperties> => ({
  type: 'Feature',
  id: water.id,
  properties: {
    ...water,
    uuid: uuid(5, water.id),
    areasqkm: Math.round(area * 100) / 100,
    ...lakeSpeciesOf(water.id),
    ...noCounts,
  },
  geometry: { type: 'Polygon', coordinates: [ring.map(toLonLat)] },
});

type Located<P> = P & { at: [number, number] };

/**
 * Lifts the coordinates out of the properties; the id stays there and is repeated on the feature.
 */
const pointFeature = <P extends { id: number }>({ at, ...properties }: Located<P>) => ({
  type: 'Feature' as const,
  id: properties.id,
  properties,
  geometry: { type: 'Point' as const, coordinates: at },
});

export const placeFeature = (place: Located<PlaceProperties>): Feature<Point, PlaceProperties> =>
  pointFeature(place);

export const gaugeFeature = (gauge: Located<GaugeProperties>): Feature<Point, GaugeProperties> =>
  pointFeature(gauge);
