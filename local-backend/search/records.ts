import { centerOfMass } from '@turf/center-of-mass';
import type { Position } from 'geojson';

import { abroad, gauges, lakes, places, rivers, type Waters } from '../region';
import { partnerSites, samplingSites } from '../sampleData/samplingSites';

/** One entry of a search index; what the app reads of it stands in `hit`. */
export interface SearchRecord {
  country: string;
  /** The nearest of them counts: somebody at a river is there, however far its middle. */
  places: Position[];
  hit: { objectID: string } & Record<string, unknown>;
}

const metresPerMile = 1609.34;
const point = (coordinates: Position) => JSON.stringify({ type: 'Point', coordinates });
const middle = (line: Position[]) => line[Math.floor(line.length / 2)]!;
/** Less than a mile apart. */
const spotsAlong = (line: Position[]) => line.filter((_, i) => i % 5 === 0 || i === line.length - 1);

const recordsOf = (country: string, waters: Waters): SearchRecord[] => [
  ...waters.rivers.features.map(({ geometry, properties: river }) => {
    return {
      country,
      places: spotsAlong(geometry.coordinates),
      hit: {
        objectID: `river-${river.id}`,
        id: river.id,
        uuid: river.uuid,
        waterId: river.id,
        name: river.name,
        type: 'RIVER',
        subTypeName: river.stream_order > 2 ? 'hydrology' : 'creek',
        centerPoint: point(middle(geometry.coordinates)),
        states: river.states.split(','),
        length: Number((Number(river.len) / metresPerMile).toFixed(1)),
      },
    };
  }),
  ...waters.lakes.features.map(({ geometry, properties: lake }) => {
    const place = centerOfMass(geometry).geometry.coordinates;
    return {
      country,
      places: [place],
      hit: {
        objectID: `lake-${lake.id}`,
        id: lake.id,
        uuid: lake.uuid,
        waterId: lake.id,
        name: lake.name,
        type: 'LAKE',
        centerPoint: point(place),
        states: lake.states,
      },
    };
  }),
  ...waters.places.features.map(({ geometry, properties }) => ({
    country,
    places: [geometry.coordinates],
    hit: {
      objectID: `poi-${properties.id}`,
      id: properties.id,
      name: properties.name,
      type: 'POI',
      subTypeId: properties.pointOfInterestTypeId,
      subTypeName: properties.pointOfInterestTypeName,
      centerPoint: point(geometry.coordinates),
      description: properties.description,
      address: properties.address,
    },
  })),
  ...waters.gauges.features.map(({ geometry, properties: gauge }) => ({
    country,
    places: [geometry.coordinates],
    hit: {
      objectID: `flow-${gauge.id}`,
      id: gauge.id,
      name: gauge.name,
      type: 'FLOW',
      subTypeId: 13,
      subTypeName: 'Flow Site',
      centerPoint: point(geometry.coordinates),
      description: `Gauge ${gauge.siteId}`,
    },
  })),
];

const everything = [
  ...recordsOf('US', { rivers, lakes, places, gauges }),
  ...Object.entries(abroad).flatMap(([country, waters]) => recordsOf(country, waters)),
];

/** As in any large index, one entry has several centres and one has a centre that can't be read. */
const [first, second] = everything.filter(({ hit }) => hit.type === 'POI');
first!.hit.centerPoint = JSON.stringify({
  type: 'MultiPoint',
  coordinates: [first!.places[0], second!.places[0]],
});
second!.hit.centerPoint = 'POINT (0 0';

const samplingRecords = samplingSites.map((site) => ({
  country: 'US',
  places: [[site.Longitude, site.Latitude]],
  hit: { objectID: site.Code, ...site },
}));
const partnerRecords = partnerSites.map((site) => ({
  country: 'US',
  places: [[site.long, site.lat]],
  hit: { objectID: site.uuid, ...site },
}));

/** The hosted service's indexes by name. */
export const indexes: Record<string, SearchRecord[]> = {
  prod_all_geospatial: everything,
  divo_sites: samplingRecords,
  zuzadeza_sites: partnerRecords,
};
