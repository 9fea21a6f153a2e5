import type { Photo } from '../../generated/resolvers';
import { Collection, type StoredRecord } from '../store';
import { HOUR } from './dates';
import { gauges, isPlain } from './gauges';
import { measuredAt } from './measured';
import { sampleUuid } from './sampleUuid';
import { sampleUser } from './users';
import { oneOf, round, vary } from './vary';
import { waters } from './waters';
import { iconOf, weatherAt } from './weather';

export type Catch = Omit<Photo, 'flowSite'> & StoredRecord & { flowSiteId?: string | null };

export const locationOf = (longitude: number | string, latitude: number | string) =>
  `SRID=4326;POINT(${longitude} ${latitude})`;

/** The air pressure around the catch, hour by hour. */
export const pressureTrend = (time: number, place: [longitude: number, latitude: number]) => {
  const airPressureTrend = Array.from(
    { length: 25 },
    (_, i) => weatherAt(time + (i - 12) * HOUR, place).pressureSurfaceLevel,
  );
  const change = airPressureTrend.at(-1)! - airPressureTrend[0]!;
  const pace = Math.abs(change) > 0.3 ? 'rapidly-' : '';
  const airPressureTrendStatus =
    Math.abs(change) < 0.05 ? 'steady' : `${pace}${change > 0 ? 'rising' : 'falling'}`;
  return { airPressureTrend, airPressureTrendStatus };
};

const methods = [
  { anglingMethod: 'fly', gearType: 'Elk hair caddis' },
  { anglingMethod: 'fly', gearType: 'Pheasant tail' },
  { anglingMethod: 'conventional', gearType: 'Small silver spoon' },
];

const COUNT = 45;
const NEWEST = 3;

/** Three catches of today, then all months of three years at all hours. March and the mornings are the best. */
const timeOf = (i: number) => {
  const now = new Date();
  if (i < NEWEST) return now.getTime() - (i + 1) * 60_000;
  const month = i % 5 === 0 ? 2 : i % 12;
  const year = now.getFullYear() - Math.floor(i / 16) - (month < now.getMonth() ? 0 : 1);
  const hour = i > 30 ? 6 + (i % 4) : (i * 2) % 24;
  return new Date(year, month, 1 + ((i * 7) % 28), hour, (i * 13) % 60).getTime();
};

const compass = 'N NNE NE ENE E ESE SE SSE S SSW SW WSW W WNW NW NNW'.split(' ');
const trends = { 'rapidly-rising': 0.4, rising: 0.15, steady: 0, falling: -0.15, 'rapidly-falling': -0.4 };

/** The first catches go through every step of a measure, so that no insight has a gap. The rest favour one. */
const stepOf = (i: number, steps: number, best: number) =>
  i < 2 * steps ? i % steps : best + ([0, -1, 0, 1][i % 4] ?? 0);

/** The older catches don't ask what the weather was: every step of a measure has some. */
const weatherOf = (i: number) => {
  const airPressure = round(29.1 + stepOf(i, 5, 2) * 0.45 + vary(i, 11) * 0.1, 2);
  const [airPressureTrendStatus, change] = Object.entries(trends)[(i * 3 + 1) % 5]!;
  const cloudCover = Math.round(stepOf(i, 9, 5) * 12.5);
  return {
    windSpeed: round(2 * stepOf(i, 15, 5) + (i % 2 ? 1.4 : 0.5), 1),
    windDirection: compass[stepOf(i, 16, 11)],
    cloudCover,
    weatherIcon: iconOf(cloudCover),
    waterTemperature: 35 + 5 * stepOf(i, 10, 4) + (i % 3),
    airPressure,
    airPressureTrendStatus,
    airPressureTrend: Array.from({ length: 25 }, (_, hour) =>
      round(airPressure + (change * (hour - 12)) / 24 + 0.02 * Math.sin((hour - 12) / 2), 2),
    ),
  };
};

const stationsOf = (river: string) =>
  gauges.filter((gauge) => isPlain(gauge) && waters.find(gauge.riverUuid)?.name === river);

/** Two rivers with two stations each, and one with a single station. */
const gaugeOf = (i: number) => {
  const [madison, upperMadison] = stationsOf('Madison River');
  const [yellowstone, upperYellowstone] = stationsOf('Yellowstone River');
  const [gallatin] = stationsOf('Gallatin River');
  return [madison, madison, gallatin, upperMadison, yellowstone, gallatin, upperYellowstone][i % 7]!;
};

/** With what was measured in its hour. */
const caught = (i: number): Catch => {
  const time = timeOf(i);
  const gauge = gaugeOf(i);
  const [longitude, latitude] = gauge.point.coordinates as [number, number];
  const water = waters.find(gauge.riverUuid);
  const now = measuredAt(time, [longitude, latitude], gauge);
  const species = i ? oneOf(water!.species, i, 6) : 'Brown Trout';
  const length = round(9 + 12 * vary(i, 4), 1);
  return {
    uuid: sampleUuid('19', i + 1),
    owner: sampleUser().uuid,
    createdBy: sampleUser().id,
    createdOn: String(time + 30_000),
    dateObject: String(time),
    location: locationOf(longitude, latitude),
    bodyOfWaterId: water?.id,
    river: water?.name,
    flowSiteId: gauge.id,
    flowAmount: now.flow,
    flowUnit: 'cfs',
    gageHeight: now.gageHeight,
    waterTemperature: now.waterTemp,
    waterTemperatureUnit: '°F',
    temperature: now.currentTemp,
    temperatureUnit: '°F',
    weatherIcon: now.icon,
    windSpeed: now.wind.speed,
    windDirection: now.wind.direction,
    cloudCover: now.cloudCover,
    humidity: now.humidity,
    visibility: now.visibility,
    moonPhase: now.moonPhase,
    airPressure: now.airPressure,
    ...pressureTrend(time, [longitude, latitude]),
    ...(i >= NEWEST && weatherOf(i)),
    ...oneOf(methods, i, 5),
    species,
    keptOrReleased: vary(i, 7) < 0.8 ? 'Released' : 'Kept',
    measuredLength: length,
    weight: round(length ** 3 / 210, 1),
    waterClarity: String(1 + Math.floor(vary(i, 8) * 4)),
    waterColumn: 1 + Math.floor(vary(i, 9) * 5),
    isFavorite: vary(i, 10) < 0.2,
    isGillmark: false,
    uri: `/pictures/fish-${species.toLowerCase().replaceAll(' ', '-')}-${i}.png`,
    fileName: `IMG_${1200 + i}.jpg`,
  };
};

/** Catches that lack something, or have it in an older form. */
const odd: Record<number, Partial<Catch>> = {
  0: {
    isFavorite: false,
    lineUsed: '5 wt floating',
    notes: 'Took in the slack water behind the second boulder.',
  },
  1: { isGillmark: true },
  26: { temperature: 14, temperatureUnit: '°C', waterTemperature: 9.5, waterTemperatureUnit: '°C' },
  28: {
    uri: '/pictures/fish-brown-trout-28.png',
    species: null,
    estimatedSpecies: 'Brown Trout',
    estimatedLengthBody: 14.37,
    measuredLength: null,
  },
  31: { temperature: null, weatherIcon: null, weather: '64° Cloudy', flow: '850 cfs' },
  // Without a picture, so the oldest: a visitor looks at the first screens.
  36: { uri: 'PLACEHOLDER' },
  37: { uri: null, fileName: null, location: null, bodyOfWaterId: null, river: null },
  40: { uri: '/pictures/missing.png', waterClarityUri: '/pictures/river.png' },
};

export const catches = new Collection<Catch>('catch', () =>
  Array.from({ length: COUNT }, (_, i) => {
    const fish = { ...caught(i), ...odd[i] };
    // The oldest ones know their time as plain text only.
    return i > 42 ? { ...fish, date: String(fish.dateObject), dateObject: null } : fish;
  }),
);
