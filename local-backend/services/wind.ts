import { failure, json, png } from '../http/replies';
import type { Route } from '../http/router';
import { flowingNoise } from '../raster/noise';
import { encodePng } from '../raster/png';

const bounds = { west: -130, east: -60, south: 20, north: 55 };
const [width, height] = [281, 141]; // a point at each quarter of a degree
const strongest = 30; // metres per second, for the byte 255; 0 stands for as much the other way
const forecastHours = Array.from({ length: 17 }, (_, i) => String(i * 3).padStart(2, '0'));

/** The last run of a forecast that is made every six hours. */
const latestRun = () => {
  const run = new Date(Math.floor(Date.now() / 21_600_000) * 21_600_000).toISOString();
  return { date: run.slice(0, 10), cycle: `${run.slice(11, 13)}Z` };
};

/** West winds that swing north and south around slowly moving highs and lows. */
const windPicture = (hour: number) => {
  const pixels = new Uint8Array(width * height * 4).fill(255); // alpha too: canvases premultiply
  const byte = (speed: number) => Math.round(((speed + strongest) / (2 * strongest)) * 255);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const [u, v] = [x / 30 - hour / 40, y / 30];
      const turn = (flowingNoise(u, v) - 0.5) * 4;
      const speed = 2 + 14 * flowingNoise(u + 40, v + 40);
      pixels[(y * width + x) * 4] = byte(Math.cos(turn) * speed);
      pixels[(y * width + x) * 4 + 1] = byte(Math.sin(turn) * speed);
    }
  return encodePng(pixels, width, height);
};

/** The public wind forecast: a document that names one picture for each forecast hour. */
export const windRoutes: Route[] = [
  [
    'GET',
    '/metadata/latest_wind.json',
    ({ url }) =>
      json({
        generated_at: new Date().toISOString(),
        forecast_hours: forecastHours,
        model_run: latestRun(),
        tiles: { base_url: `${url.origin}/wind`, filename_pattern: 'f{forecast}.png', width, height },
        encoding: { min_value: -strongest, max_value: strongest },
        bounds,
      }),
  ],
  [
    'GET',
    '/wind/f{hour}.png',
    async ({ params: { hour = '' } }) =>
      forecastHours.includes(hour)
        ? png(await windPicture(Number(hour)))
        : failure(404, `There is no forecast for hour ${hour}.`),
  ],
];
