import type { Position } from 'geojson';

export interface TideStation {
  /** Its key in the predictions, and the `id` of its feature on the map. */
  id: string;
  name: string;
  state: string;
  place: Position;
  /** Hours from UTC. */
  timezonecorr: number;
  /** Feet between mean low and mean high water. */
  range: number;
  /** Only high and low tides, or a level for each hour. */
  interval: 'hilo' | 'h';
  /** In the tiles alone. */
  isUnpredicted?: boolean;
}

export const tideStations: TideStation[] = [
  {
    id: '9439040',
    name: 'Astoria, Columbia River',
    state: 'OR',
    place: [-123.767, 46.207],
    timezonecorr: -8,
    range: 6.7,
    interval: 'hilo',
  },
  {
    id: '9447130',
    name: 'Seattle, Puget Sound',
    state: 'WA',
    place: [-122.339, 47.603],
    timezonecorr: -8,
    range: 7.6,
    interval: 'h',
  },
  {
    id: '9414290',
    name: 'San Francisco, Golden Gate',
    state: 'CA',
    place: [-122.466, 37.806],
    timezonecorr: -8,
    range: 4.1,
    interval: 'hilo',
  },
  {
    id: '8443970',
    name: 'Boston Harbor',
    state: 'MA',
    place: [-71.05, 42.354],
    timezonecorr: -5,
    range: 9.5,
    interval: 'hilo',
  },
  {
    id: '8665530',
    name: 'Charleston, Cooper River',
    state: 'SC',
    place: [-79.924, 32.781],
    timezonecorr: -5,
    range: 5.2,
    interval: 'h',
  },
  {
    id: '9446484',
    name: 'Tacoma, Commencement Bay',
    state: 'WA',
    place: [-122.413, 47.267],
    timezonecorr: -8,
    range: 8.1,
    interval: 'hilo',
    isUnpredicted: true,
  },
];
