import type { FeatureCollection, Point } from 'geojson';

import { collect, layer } from './layer';

const stations: [id: string, name: string, lon: number, lat: number][] = [
  ['9447130', 'Seattle', -122.339, 47.603],
  ['9446484', 'Tacoma', -122.413, 47.267],
  ['9439040', 'Astoria', -123.768, 46.207],
  ['9414290', 'San Francisco', -122.466, 37.806],
  ['9410230', 'La Jolla', -117.257, 32.867],
  ['8443970', 'Boston', -71.05, 42.354],
  ['8518750', 'The Battery', -74.014, 40.701],
  ['8665530', 'Charleston', -79.924, 32.781],
  ['8724580', 'Key West', -81.808, 24.551],
  ['8771450', 'Galveston Pier 21', -94.793, 29.31],
];

/** Their ids are the keys of the tide predictions. */
export const tideStations: FeatureCollection<Point, { id: string; name: string }> = collect(
  stations.map(([id, name, lon, lat]) => ({
    type: 'Feature',
    id: Number(id),
    properties: { id, name },
    geometry: { type: 'Point', coordinates: [lon, lat] },
  })),
);

export const tideStationLayer = layer('d961c4e4760ea7416d53', () => tideStations);
