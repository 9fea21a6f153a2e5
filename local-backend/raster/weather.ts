import type { Position } from 'geojson';

import { rainAt, skyAt, temperatureAt, windSpeedAt } from '../graphql/data/weather';
import { flowingNoise } from './noise';

interface Field {
  /** Lowest and highest value, in the units the weather service answers with. */
  range: [low: number, high: number];
  /** Colours from the lowest to the highest value; the last number of each is its opacity. */
  colors: [red: number, green: number, blue: number, alpha: number][];
}

const rain: Field['colors'] = [
  [120, 200, 255, 0],
  [90, 170, 250, 0],
  [60, 130, 240, 170],
  [70, 200, 110, 210],
  [250, 215, 70, 230],
  [235, 80, 60, 240],
];
const wind: Field['colors'] = [
  [98, 113, 183, 160],
  [57, 130, 160, 200],
  [70, 170, 120, 210],
  [170, 190, 70, 220],
  [220, 130, 60, 230],
  [170, 50, 110, 240],
];

const fields: Record<string, Field> = {
  temperature: {
    range: [20, 95],
    colors: [
      [90, 60, 170, 220],
      [60, 130, 220, 220],
      [80, 200, 200, 220],
      [150, 210, 90, 220],
      [250, 200, 60, 220],
      [225, 70, 45, 220],
    ],
  },
  rainIntensity: { range: [0, 0.3], colors: rain },
  precipitationIntensity: { range: [0, 0.3], colors: rain },
  rainAccumulation: { range: [0, 0.3], colors: rain },
  windSpeed: { range: [0, 45], colors: wind },
  windGust: { range: [0, 60], colors: wind },
  pressureSurfaceLevel: {
    range: [29, 31],
    colors: [
      [120, 60, 160, 200],
      [80, 110, 210, 200],
      [190, 200, 210, 180],
      [230, 160, 70, 200],
    ],
  },
  visibility: {
    range: [0, 10],
    colors: [
      [170, 180, 190, 220],
      [235, 240, 245, 130],
      [255, 255, 255, 0],
    ],
  },
  epaIndex: {
    range: [0, 300],
    colors: [
      [74, 222, 128, 220],
      [163, 230, 53, 220],
      [250, 204, 21, 220],
      [251, 191, 36, 220],
      [249, 115, 22, 220],
      [244, 63, 94, 220],
    ],
  },
  snowDepth: {
    range: [0, 30],
    colors: [
      [255, 255, 255, 0],
      [200, 225, 255, 120],
      [130, 170, 250, 210],
      [110, 90, 220, 235],
    ],
  },
};
/** Cloud cover and whatever else is a share of a hundred. */
const percent: Field = {
  range: [0, 100],
  colors: [
    [255, 255, 255, 0],
    [235, 240, 245, 130],
    [170, 180, 190, 220],
  ],
};

const spread = (name: string) => [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);

const share = (value: number, [low, high]: Field['range']) =>
  Math.max(0, Math.min(1, (value - low) / (high - low)));

/** What the forecast has, too, for each hour. */
const forecast: Record<string, ((time: number, place: Position) => number) | undefined> = {
  temperature: temperatureAt,
  rainIntensity: rainAt,
  rainAccumulation: rainAt,
  precipitationIntensity: (time, place) => skyAt(time, place).rain,
  cloudCover: (time, place) => skyAt(time, place).clouds,
  windSpeed: windSpeedAt,
};

export const hoursOf = (time: string) => (Date.parse(time) || Date.now()) / 3_600_000;

/** What a field reads at a place and time. It may be beyond the colours. */
export const weatherAt = (name: string, hours: number, longitude: number, latitude: number): number => {
  const told = forecast[name];
  if (told) return told(Math.round(hours) * 3_600_000, [longitude, latitude]);
  // Shapes some hundred kilometres wide that drift eastwards with the hours.
  const value = flowingNoise(longitude * 0.5 - hours * 0.08 + spread(name), latitude * 0.7 + hours * 0.02);
  const [low, high] = (fields[name] ?? percent).range;
  return low + (high - low) * share((value - 0.5) * 2 + 0.5, [0, 1]);
};

/** 0 to 1: the tiles show it in the colours of the app's legend. */
export const strength = (name: string, hours: number, longitude: number, latitude: number) =>
  share(weatherAt(name, hours, longitude, latitude), (fields[name] ?? percent).range);

/** The colour of a field by its strength, 256 steps of red, green, blue and alpha. */
export const ramp = (name: string): Uint8Array => {
  const { colors } = fields[name] ?? percent;
  return Uint8Array.from({ length: 1024 }, (_, i) => {
    const at = ((i >> 2) / 255) * (colors.length - 1);
    const from = colors[Math.floor(at)]!;
    const to = colors[Math.ceil(at)]!;
    return from[i & 3]! + (to[i & 3]! - from[i & 3]!) * (at % 1);
  });
};
