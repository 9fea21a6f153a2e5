import type { Position } from 'geojson';
import { getMoonIllumination, getMoonTimes } from 'suncalc';

import { flowingNoise } from '../../raster/noise';
import { HOUR, DAY } from './dates';
import { round, vary } from './vary';

/** A condition code with its words, icon class, cloud cover in percent and rain in inches an hour. */
const skies = [
  { code: 1000, phrase: 'Sunny', icon: 'wi wi-day-sunny', clouds: 5, rain: 0 },
  { code: 1101, phrase: 'Partly cloudy', icon: 'wi wi-day-cloudy', clouds: 45, rain: 0 },
  { code: 1001, phrase: 'Cloudy', icon: 'wi wi-cloudy', clouds: 95, rain: 0 },
  { code: 4200, phrase: 'Light rain', icon: 'wi wi-day-rain', clouds: 90, rain: 0.1 },
  { code: 4001, phrase: 'Rain', icon: 'wi wi-day-rain', clouds: 100, rain: 0.2 },
  { code: 8000, phrase: 'Thunderstorms', icon: 'wi wi-day-thunderstorm', clouds: 100, rain: 0.3 },
] as const;

/** The icon of a dry sky. */
export const iconOf = (clouds: number) => skies[clouds <= 25 ? 0 : clouds <= 75 ? 1 : 2].icon;

const snow = { phrase: 'Snow', icon: 'wi wi-snow', code: 5000 };

/** How far the place's clock is ahead of UTC. */
export const offset = ([longitude]: Position) => Math.round(longitude! / 15) * HOUR;

const hourOf = (time: number, place: Position) => ((time + offset(place)) % DAY) / HOUR;

/** The place's midnight, some days from now. */
const midnight = (place: Position, days: number) =>
  (Math.floor((Date.now() + offset(place)) / DAY) + days) * DAY - offset(place);

/** Warmest at the end of July and at four in the afternoon by the sun, with warmer and colder valleys. */
export const temperatureAt = (time: number, [longitude, latitude]: Position) => {
  const season = Math.cos(((time / DAY - 207) / 365.25) * 2 * Math.PI);
  const daily = Math.cos(((time / HOUR + longitude! / 15 - 16) / 12) * Math.PI);
  const valley = flowingNoise(longitude! * 2, latitude! * 2) - 0.5;
  return 43 + 22 * season + 12 * daily + 6 * vary(Math.floor(time / DAY), 5) + 18 * valley;
};

/** In the cold there is snow, and no thunder. */
const asItFalls = (sky: (typeof skies)[number], temperature: number) => {
  if (!sky.rain || temperature >= 55) return sky;
  return temperature < 32 ? { ...sky, ...snow } : skies[3];
};

/**
 * 0 to 1: highs, lows and fronts that drift eastwards. They are far wider than a river with its places, which are shown
 * side by side.
 */
const drifting = (time: number, [longitude, latitude]: Position, seed: number) => {
  const value = flowingNoise(longitude! / 8 - time / HOUR / 30 + seed, latitude! / 8);
  return Math.max(0, Math.min(0.999, value * 2 - 0.5));
};

export const skyAt = (time: number, place: Position) =>
  asItFalls(skies[Math.floor(drifting(time, place, 0) * skies.length)]!, temperatureAt(time, place));

/** Without snow. */
export const rainAt = (time: number, place: Position) => {
  const sky = skyAt(time, place);
  return sky.code === snow.code ? 0 : sky.rain;
};

/** In miles an hour. */
export const windSpeedAt = (time: number, place: Position) => 3 + 22 * drifting(time, place, 40);

/** The degrees that it comes from, mostly the west. */
export const windDirectionAt = (time: number, place: Position) => 150 + 240 * drifting(time, place, 80);

const hourAround = (time: number) => Math.round(time / HOUR) * HOUR;

/** A front is passing: around now the pressure rises by 0.05 inHg an hour. */
const pressureAt = (hour: number, seed: number) => {
  const fromNow = (hour - hourAround(Date.now())) / HOUR;
  return Math.abs(fromNow) <= 24
    ? 29.9 + 0.05 * Math.max(-4, Math.min(4, fromNow))
    : 29.6 + 0.6 * flowingNoise(hour / DAY, seed);
};

/** The weather of a place in the hour around an instant, past or to come, in imperial units. */
export const weatherAt = (instant: number, place: Position) => {
  const time = hourAround(instant);
  const spell = Math.floor(time / (6 * HOUR));
  const temperature = temperatureAt(time, place);
  const sky = skyAt(time, place);
  const windSpeed = windSpeedAt(time, place);
  return {
    phrase: sky.phrase,
    icon: sky.icon,
    cloudBase: sky.clouds > 50 ? 1.2 : null,
    cloudCeiling: sky.clouds > 50 ? 1.6 : null,
    cloudCover: sky.clouds,
    humidity: round(35 + sky.clouds * 0.5),
    precipitationIntensity: sky.rain,
    precipitationProbability: sky.rain ? 60 + round(vary(spell) * 35) : round(sky.clouds / 6),
    precipitationType: sky.rain ? (sky.code === snow.code ? 2 : 1) : 0,
    pressureSurfaceLevel: round(pressureAt(time, place[0]! / 10), 2),
    temperature: round(temperature, 1),
    temperatureApparent: round(temperature - windSpeed / 4, 1),
    uvIndex: Math.max(0, round(7 * Math.sin(((hourOf(time, place) - 6) / 12) * Math.PI))),
    weatherCode: sky.code,
    windDirection: round(windDirectionAt(time, place)) % 360,
    windGust: round(windSpeed * 1.6, 1),
    windSpeed: round(windSpeed, 1),
    visibility: sky.rain ? 5 : 10,
  };
};

/** The hour that stands for now comes first, and the coming ones. Then those gone by, for the chart of the day. */
export const hourlyForecast = (place: Position) => {
  const now = hourAround(Date.now());
  const coming = Array.from({ length: 24 }, (_, i) => now + i * HOUR);
  // The phone's day may have begun earlier than the place's.
  const past = coming.map((time) => time - DAY);
  return [...coming, ...past].map((time) => ({
    time: new Date(time).toISOString(),
    values: weatherAt(time, place),
  }));
};

export const dailyForecast = (place: Position) =>
  Array.from({ length: 10 }, (_, i) => {
    const start = midnight(place, i);
    const temperatures = Array.from({ length: 24 }, (__, hour) => temperatureAt(start + hour * HOUR, place));
    return {
      // Noon lies on the same day in every nearby time zone.
      time: new Date(start + 12 * HOUR).toISOString(),
      values: {
        ...weatherAt(start + 12 * HOUR, place),
        temperatureMax: round(Math.max(...temperatures), 1),
        temperatureMin: round(Math.min(...temperatures), 1),
      },
    };
  });

const phases = [
  'New Moon',
  'Waxing Crescent',
  'First Quarter',
  'Waxing Gibbous',
  'Full Moon',
  'Waning Gibbous',
  'Last Quarter',
  'Waning Crescent',
] as const;

export const moonPhaseAt = (time: number) =>
  phases[Math.round(getMoonIllumination(new Date(time)).phase * 8) % 8]!;

export const moonDays = (place: Position) => {
  const [longitude, latitude] = place;
  return Array.from({ length: 7 }, (_, i) => {
    const start = midnight(place, i);
    // Moon times come for days of UTC, so the place's day may need the next one too.
    const times = [start, start + DAY].map((day) => getMoonTimes(new Date(day), latitude!, longitude!));
    const within = (event: 'rise' | 'set') =>
      times
        .flatMap((time) => time[event] ?? [])
        .find((time) => time.getTime() >= start && time.getTime() < start + DAY)
        ?.toISOString();
    return {
      date: new Date(start + offset(place)).toISOString().slice(0, 10),
      phase: moonPhaseAt(start + DAY / 2),
      moonrise: within('rise'),
      moonset: within('set'),
    };
  });
};
