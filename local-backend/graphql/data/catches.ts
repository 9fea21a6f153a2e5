import type { Photo } from '../../generated/resolvers';
import { Collection, type StoredRecord } from '../store';
import { HOUR, DAY } from './dates';
import { gauges, hasReadings, readings } from './gauges';
import { conditionsAt } from './historicalConditions';
import { sampleUuid } from './sampleUuid';
import { species } from './species';
import { sampleUser } from './users';
import { oneOf, round, vary } from './vary';
import { waters } from './waters';
import { weatherAt } from './weather';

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

/** A catch in the year past, with the gauge's readings and the weather of that hour. */
const caught = (i: number): Catch => {
  // Mornings and evenings are better than noon.
  const hour = oneOf([6, 7, 8, 9, 11, 14, 17, 18, 19, 20], i, 1) + vary(i, 2);
  const day = Math.floor(Date.now() / DAY) - 2 - i * 8 - Math.floor(vary(i) * 5);
  const time = Math.round(day * DAY + (hour + 7) * HOUR);
  const gauge = oneOf(gauges.filter(hasReadings), i, 3);
  const [longitude, latitude] = gauge.point.coordinates as [number, number];
  const water = waters.find(gauge.riverUuid);
  const { flow, gageHeight, temperature } = readings(gauge, time);
  const { currentTemp, icon, wind, ...conditions } = conditionsAt(time, [longitude, latitude]);
  const { humidity, visibility, cloudCover, airPressure, moonPhase } = conditions;
  const length = round(9 + 12 * vary(i, 4), 1);
  return {
    uuid: sampleUuid('19', i + 1),
    owner: sampleUser().uuid,
    createdBy: sampleUser().id,
    createdOn: String(time + HOUR),
    dateObject: String(time),
    location: locationOf(longitude, latitude),
    bodyOfWaterId: water?.id,
    river: water?.name,
    flowSiteId: gauge.id,
    flowAmount: flow.amount === null ? null : Number(flow.amount),
    flowUnit: flow.unit,
    gageHeight: Number(gageHeight.amount),
    ...(temperature && {
      waterTemperature: round(Number(temperature.amount) * 1.8 + 32, 1),
      waterTemperatureUnit: '°F',
    }),
    temperature: currentTemp,
    temperatureUnit: '°F',
    weatherIcon: icon,
    windDirection: wind.direction,
    windSpeed: wind.speed,
    humidity,
    visibility,
    cloudCover,
    airPressure,
    moonPhase,
    ...pressureTrend(time, [longitude, latitude]),
    ...oneOf(methods, i, 5),
    species: oneOf(species.slice(0, 7), i, 6).nameCommon,
    keptOrReleased: vary(i, 7) < 0.8 ? 'Released' : 'Kept',
    measuredLength: length,
    weight: round(length ** 3 / 210, 1),
    waterClarity: String(1 + Math.floor(vary(i, 8) * 4)),
    waterColumn: 1 + Math.floor(vary(i, 9) * 5),
    isFavorite: vary(i, 10) < 0.2,
    isGillmark: false,
    uri: `/pictures/catch-${i}.png`,
    fileName: `IMG_${1200 + i}.jpg`,
  };
};

/** Catches that lack something, or have it in an older form. */
const odd: Record<number, Partial<Catch>> = {
  2: { uri: 'PLACEHOLDER' },
  4: { uri: null, fileName: null, location: null, bodyOfWaterId: null, river: null },
  6: { temperature: 14, temperatureUnit: '°C', waterTemperature: 9.5, waterTemperatureUnit: '°C' },
  7: { species: null, estimatedSpecies: 'Brown Trout', estimatedLengthBody: 14.37, measuredLength: null },
  9: { uri: '/pictures/missing.png', waterClarityUri: '/pictures/river.png' },
  11: { temperature: null, weatherIcon: null, weather: '64° Cloudy', flow: '850 cfs' },
};

export const catches = new Collection<Catch>('catch', () =>
  Array.from({ length: 45 }, (_, i) => {
    const fish = { ...caught(i), ...odd[i] };
    // The oldest ones know their time as plain text only.
    return i > 42 ? { ...fish, date: String(fish.dateObject), dateObject: null } : fish;
  }),
);
