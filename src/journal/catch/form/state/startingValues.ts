import { formatDate } from '@libs/common/format/dates';
import { parseWeatherData } from '@libs/common/format/weather';
import { getGeometryAnyFormat } from '@libs/common/geo/readGeometry';
import type { PhotoFragment } from '@libs/data-access/generated/graphql';
import { isValid } from 'date-fns/isValid';

import type { JournalFormValues } from './journalFormSchema';

/** A saved catch. */
export type CatchEntry = Partial<PhotoFragment>;

/** Longitude and latitude, or an empty list. */
export const getLocationCoordinates = (location: unknown) => (location ? getGeometryAnyFormat(location) : []);

/** What the form shows for a saved catch, or for a new one. A stored 0 is a value like any other. */
export const startingValues = (entry: CatchEntry = {}): JournalFormValues => {
  const [longitude, latitude] = getLocationCoordinates(entry.location);
  // Older catches keep temperature and icon in one text.
  const legacy = parseWeatherData(entry.weather);
  return {
    dateObject:
      [entry.dateObject, entry.date].map((time) => formatDate(time || null)).find(isValid) ?? new Date(),
    latitude: latitude?.toString() ?? '',
    longitude: longitude?.toString() ?? '',
    river: entry.river ?? '',
    bodyOfWaterId: entry.bodyOfWaterId?.toString() ?? null,
    flowSiteId: entry.flowSite?.id?.toString() ?? null,
    state: null,

    uri: undefined,
    species: entry.species ?? undefined,
    measuredLength: entry.measuredLength?.toString() ?? '',
    weight: entry.weight ?? null,
    keptOrReleased: entry.keptOrReleased ?? '',
    isGillmark: entry.isGillmark ?? false,

    flowAmount: entry.flowAmount?.toString(),
    flowUnit: entry.flowUnit || 'cfs',
    gageHeight: entry.gageHeight?.toString(),
    waterTemperature: entry.waterTemperature?.toString() ?? '',
    waterTemperatureUnit: entry.waterTemperatureUnit ?? '°F',
    waterClarity: entry.waterClarity ?? '',

    temperature: entry.temperature?.toString() ?? legacy.temperature ?? '',
    temperatureUnit: entry.temperatureUnit ?? '°F',
    weatherIcon: entry.weatherIcon || legacy.icon || '',
    windSpeed: entry.windSpeed?.toString() ?? null,
    windDirection: entry.windDirection ?? null,
    moonPhase: entry.moonPhase ?? null,
    humidity: entry.humidity ?? null,
    visibility: entry.visibility ?? null,
    cloudCover: entry.cloudCover ?? null,
    airPressure: entry.airPressure ?? null,
    airPressureTrend: entry.airPressureTrend ?? null,
    airPressureTrendStatus: entry.airPressureTrendStatus ?? null,

    anglingMethod: entry.anglingMethod ?? '',
    gearType: entry.gearType ?? '',
    lineUsed: entry.lineUsed ?? '',
    otherGearNotes: entry.otherGearNotes ?? '',
    waterColumn: entry.waterColumn ?? null,
    notes: entry.notes ?? '',
  };
};

type Placed = Pick<JournalFormValues, 'latitude' | 'longitude'>;

/** Longitude and latitude, when the form has both. */
export const positionOf = ({ latitude, longitude }: Placed): [number, number] | undefined =>
  latitude && longitude ? [Number(longitude), Number(latitude)] : undefined;
