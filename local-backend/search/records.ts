import type { Geometry, Position } from 'geojson';

import { gauges, lakes, places, rivers } from '../region';

/** One entry of a search index; what the app reads of it stands in `hit`. */
export interface SearchRecord {
  country: string;
  place: Position;
  hit: { objectID: string; name: string } & Record<string, unknown>;
}

const metresPerMile = 1609.34;
const centerPoint = (geometry: Geometry) => JSON.stringify(geometry);
const point = (coordinates: Position): Geometry => ({ type: 'Point', coordinates });
const middle = (line: Position[]) => line[Math.floor(line.length / 2)]!;
const state = 'Montana';

const riverRecords = rivers.features.map(({ geometry, properties: river }, i): SearchRecord => {
  const place = middle(geometry.coordinates);
  // The first one spans several places, as waters with many branches do.
  const center: Geometry =
    i === 0 ? { type: 'MultiPoint', coordinates: [place, geometry.coordinates[0]!] } : point(place);
  return {
    country: river.country ?? 'US',
    place,
    hit: {
      objectID: `river-${river.id}`,
      id: river.id,
      waterId: river.id,
      name: river.name,
      type: 'RIVER',
      subTypeName: river.stream_order > 2 ? 'hydrology' : 'creek',
      centerPoint: centerPoint(center),
      states: [state],
      length: Number((Number(river.len) / metresPerMile).toFixed(1)),
    },
  };
});

const lakeRecords = lakes.features.map(({ geometry, properties: lake }): SearchRecord => {
  const place = middle(geometry.coordinates[0]!);
  return {
    country: lake.country ?? 'US',
    place,
    hit: {
      objectID: `lake-${lake.id}`,
      id: lake.id,
      waterId: lake.id,
      name: lake.name,
      type: 'LAKE',
      centerPoint: centerPoint(point(place)),
      states: [state],
    },
  };
});

const placeRecords = places.features.map(({ geometry, properties: poi }, i): SearchRecord => ({
  country: poi.country ?? 'US',
  place: geometry.coordinates,
  hit: {
    objectID: `poi-${poi.id}`,
    id: poi.id,
    name: poi.name,
    type: 'POI',
    subTypeId: poi.pointOfInterestTypeId,
    subTypeName: poi.pointOfInterestTypeName,
    // One broken entry, as any large index has.
    centerPoint: i === 7 ? 'POINT (0 0' : centerPoint(geometry),
    state,
    description: poi.description,
    address: poi.address,
  },
}));

const gaugeRecords = gauges.features.map(({ geometry, properties: gauge }): SearchRecord => ({
  country: gauge.country ?? 'US',
  place: geometry.coordinates,
  hit: {
    objectID: `flow-${gauge.id}`,
    id: gauge.id,
    name: gauge.name,
    type: 'FLOW',
    subTypeId: 13,
    subTypeName: 'Flow Site',
    centerPoint: centerPoint(geometry),
    states: [state],
    description: `Gauge ${gauge.siteId}`,
  },
}));

/** The hosted service's indexes by name. */
export const indexes: Record<string, SearchRecord[]> = {
  prod_all_geospatial: [...riverRecords, ...lakeRecords, ...placeRecords, ...gaugeRecords],
};
