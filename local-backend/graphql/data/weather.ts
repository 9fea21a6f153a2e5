import type { Position } from 'geojson';
import { getMoonIllumination, getMoonTimes } from 'suncalc';

import { oneOf, round, vary } from './vary';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** A condition code with its words, icon class, cloud cover in percent and rain in inches an hour. */
const skies = [
  { code: 1000, phrase: 'Sunny', icon: 'wi wi-day-sunny', clouds: 5, rain: 0 },
  { code: 1101, phrase: 'Partly cloudy', icon: 'wi wi-day-cloudy', clouds: 45, rain: 0 },
  { code: 1001, phrase: 'Cloudy', icon: 'wi wi-cloudy', clouds: 95, rain: 0 },
  { code: 4200, phrase: 'Light rain', icon: 'wi wi-day-rain', clouds: 90, rain: 0.04 },
  { code: 4001, phrase: 'Rain', icon: 'wi wi-day-rain', clouds: 100, rain: 0.15 },
  { code: 8000, phrase: 'Thunderstorms', icon: 'wi wi-day-thunderstorm', clouds: 100, rain: 0.3 },
] as const;

const hourOf = (time: number, [longitude]: Position) => (((time / HOUR + longitude! / 15) % 24) + 24) % 24;

/** Warmest at the end of July and at four in the afternoon. */
const temperatureAt = (time: number, place: Position) => {
  const season = Math.cos(((time / DAY - 207) / 365.25) * 2 * Math.PI);
  const daily = Math.cos(((hourOf(time, place) - 16) / 12) * Math.PI);
  return 46 + 22 * season + 12 * daily + 6 * vary(Math.floor(time / DAY), 5);
};

/** The weather of a place at an instant, past or to come, in imperial units: always the same answer. */
export const weatherAt = (time: number, place: Position) => {
  const spell = Math.floor(time / (6 * HOUR));
  const seed = Math.floor((place[0]! + place[1]!) * 2);
  const sky = oneOf(skies, spell, seed);
  const temperature = temperatureAt(time, place);
  const windSpeed = 3 + 12 * vary(Math.floor(time / (3 * HOUR)), seed);
  return {
    phrase: sky.phrase,
    icon: sky.icon,
    cloudBase: sky.clouds > 50 ? 1.2 : null,
    cloudCeiling: sky.clouds > 50 ? 1.6 : null,
    cloudCover: sky.clouds,
    humidity: round(35 + sky.clouds * 0.5),
    precipitationIntensity: sky.rain,
    precipitationProbability: sky.rain ? 60 + round(vary(spell) * 35) : round(sky.clouds / 6),
    precipitationType: sky.rain ? (temperature < 32 ? 2 : 1) : 0,
    pressureSurfaceLevel: round(29.6 + 0.6 * vary(Math.floor(time / DAY), seed), 2),
    temperature: round(temperature, 1),
    temperatureApparent: round(temperature - windSpeed / 4, 1),
    uvIndex: Math.max(0, round(7 * Math.sin(((hourOf(time, place) - 6) / 12) * Math.PI))),
    weatherCode: sky.rain && temperature < 32 ? 5000 : sky.code,
    windDirection: round(vary(spell, seed, 2) * 359),
    windGust: round(windSpeed * 1.6, 1),
    windSpeed: round(windSpeed, 1),
    visibility: sky.rain ? 5 : 10,
  };
};

export const hourlyForecast = (place: Position) => {
  const start = Math.floor(Date.now() / HOUR) * HOUR;
  return Array.from({ length: 24 }, (_, i) => {
    const time = start + i * HOUR;
    return { time: new Date(time).toISOString(), values: weatherAt(time, place) };
  });
};

export const dailyForecast = (place: Position) =>
  Array.from({ length: 10 }, (_, i) => {
    // The place's noon, so that the day is the same in every nearby time zone.
    const noon = (Math.floor(Date.now() / DAY) + i) * DAY + (12 - place[0]! / 15) * HOUR;
    const temperatures = Array.from({ length: 24 }, (__, hour) =>
      temperatureAt(noon + (hour - 12) * HOUR, place),
    );
    return {
      time: new Date(noon).toISOString(),
      values: {
        ...weatherAt(noon, place),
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

export const moonDays = ([longitude, latitude]: Position) =>
  Array.from({ length: 10 }, (_, i) => {
    const date = new Date(Date.now() + i * DAY);
    const { rise, set } = getMoonTimes(date, latitude!, longitude!);
    return {
      date: date.toISOString().slice(0, 10),
      phase: phases[Math.round(getMoonIllumination(date).phase * 8) % 8],
      moonrise: rise?.toISOString() ?? null,
      moonset: set?.toISOString() ?? null,
    };
  });
