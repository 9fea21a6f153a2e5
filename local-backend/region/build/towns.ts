import type { TownProperties } from '../types';

const list: [name: string, lon: number, lat: number, rank: number][] = [
  ['Bozeman', -111.04, 45.68, 7],
  ['Butte', -112.53, 46.0, 8],
  ['Belgrade', -111.18, 45.78, 9],
  ['Livingston', -110.56, 45.66, 9],
  ['Dillon', -112.64, 45.22, 9],
  ['Ennis', -111.73, 45.35, 10],
  ['Three Forks', -111.55, 45.89, 10],
  ['West Yellowstone', -111.1, 44.66, 10],
  ['Big Sky', -111.3, 45.28, 10],
  ['Manhattan', -111.33, 45.86, 11],
  ['Twin Bridges', -112.33, 45.54, 11],
  ['Virginia City', -111.95, 45.29, 11],
  ['Gardiner', -110.7, 45.03, 11],
  ['Whitehall', -112.1, 45.87, 11],
  ['Sheridan', -112.2, 45.46, 12],
  ['Emigrant', -110.74, 45.37, 13],
  ['Gallatin Gateway', -111.2, 45.59, 13],
  ['Harrison', -111.79, 45.7, 13],
  ['Norris', -111.69, 45.57, 14],
  ['Cameron', -111.68, 45.2, 14],
  ['Silver Star', -112.28, 45.69, 14],
  ['Alder', -112.11, 45.32, 14],
  ['Clyde Park', -110.6, 45.89, 13],
  ['Willow Creek', -111.64, 45.82, 14],
];

interface Town extends TownProperties {
  lon: number;
  lat: number;
}

export const towns: Town[] = list.map(([name, lon, lat, symbolrank]) => ({ name, lon, lat, symbolrank }));

export const nearestTown = ([lon, lat]: [number, number]): Town => {
  const distance = (town: Town) => Math.hypot((town.lon - lon) * 0.7, town.lat - lat);
  return towns.reduce((nearest, town) => (distance(town) < distance(nearest) ? town : nearest));
};
