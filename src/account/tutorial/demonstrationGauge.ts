import type { Feature, Point } from 'geojson';

/** A public gauge, which the tour of My Waters shows. */
export const demonstrationGauge: Feature<Point> = {
  type: 'Feature',
  id: 1585,
  geometry: { type: 'Point', coordinates: [-111.75164222717285, 45.23313497505191] },
  properties: {
    id: 1585,
    noaaId: 'CMNM8',
    createdOn: '2020-11-24T22:56:33.388Z',
    siteId: '06040000',
    updatedBy: 0,
    updatedOn: '2024-12-31T23:03:09.551Z',
    createdBy: 0,
    isEnabled: true,
    stateCd: '30',
    network: 'NWIS',
    agencyCode: 'USGS',
    name: 'Madison River near Cameron MT',
    siteTypeCd: 'ST',
  },
};
