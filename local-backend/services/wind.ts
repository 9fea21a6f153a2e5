import { windDirectionAt, windSpeedAt } from '../graphql/data/weather';
import { failure, json, png } from '../http/replies';
import type { Route } from '../http/router';
import { encodePng } from '../raster/png';

const bounds = { west: -130, east: -60, south: 20, north: 55 };
const [width, height] = [281, 141]; // a point at each quarter of a degree
const strongest = 30; // metres per second, for the byte 255; 0 stands for as much the other way
const forecastHours = Array.from({ length: 17 }, (_, i) => String(i * 3).padStart(2, '0'));

/** The last run of a forecast that is made every six hours. */
const latestRun = () => new Date(Math.floor(Date.now() / 21_600_000) * 21_600_000).toISOString();

const windPicture = (time: number) => {
  const pixels = new Uint8Array(width * height * 4).fill(255); // alpha too: canvases premultiply
  const byte = (speed: number) => Math.round(((speed + strongest) / (2 * strongest)) * 255);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const place = [bounds.west + x / 4, bounds.north - y / 4];
      const speed = windSpeedAt(time, place) / 2.237;
      const from = (windDirectionAt(time, place) / 180) * Math.PI;
      pixels[(y * width + x) * 4] = byte(-Math.sin(from) * speed);
      pixels[(y * width + x) * 4 + 1] = byte(-Math.cos(from) * speed);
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
        model_run: { date: latestRun().slice(0, 10), cycle: `${latestRun().slice(11, 13)}Z` },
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
        ? png(await windPicture(Date.parse(latestRun()) + Number(hour) * 3_600_000))
        : failure(404, `There is no forecast for hour ${hour}.`),
  ],
];
