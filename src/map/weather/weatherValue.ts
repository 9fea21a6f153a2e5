import type { useUnits } from '@libs/common/units';
import { fetchJson } from '@libs/platform/network/fetchJson';
import { settings } from '@libs/settings';
import { startOfHour } from 'date-fns/startOfHour';

/** The US EPA's bands of its index. */
export const airQualityBands = [
  { from: 0, to: 50, level: 'Good', color: '#4ADE80', message: 'Air quality is healthy for everyone.' },
  { from: 51, to: 100, level: 'Moderate', color: '#A3E635', message: 'Air quality is healthy for everyone.' },
  {
    from: 101,
    to: 150,
    level: 'Unhealthy for sensitive groups',
    color: '#FACC15',
    message: 'Sensitive people should reduce effort and time outside. Others can proceed with caution.',
  },
  {
    from: 151,
    to: 200,
    level: 'Unhealthy',
    color: '#FBBF24',
    message: 'Everyone should limit strenuous activity and consider shorter outings.',
  },
  {
    from: 201,
    to: 300,
    level: 'Very Unhealthy',
    color: '#F97316',
    message: 'Consider postponing outdoor activity.',
  },
  { from: 301, to: 500, level: 'Hazardous', color: '#F43F5E', message: 'Avoid outdoor activity.' },
];

export const overlayHasPointValue = (name?: string) => !!name && name !== 'wildfires';

export const buildRequestBody = (
  fields: string[],
  latitude: number,
  longitude: number,
  timestamp?: string | null,
) => {
  const question = { location: `${latitude},${longitude}`, fields: [...fields], units: 'imperial' };
  const start = startOfHour(new Date(timestamp ?? Number.NaN));
  if (Number.isNaN(start.getTime())) return { ...question, timesteps: ['current'] };
  return {
    ...question,
    timesteps: ['1h'],
    startTime: start.toISOString(),
    endTime: new Date(start.getTime() + 3_600_000).toISOString(),
  };
};

interface Reply {
  data?: { timelines?: { intervals?: { values?: Record<string, unknown> }[] }[] };
}

/** Of the question's first field, in imperial units. Null when the service has none. */
export const fetchWeatherValue = async (body: ReturnType<typeof buildRequestBody>, signal: AbortSignal) => {
  const { host, key } = settings.dataSources.weather;
  const reply = await fetchJson<Reply>(`${host}/v4/timelines?apikey=${key}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
    body: JSON.stringify(body),
    signal,
  });
  const value = reply.data?.timelines?.[0]?.intervals?.[0]?.values?.[body.fields[0]!];
  return Number.isFinite(value) ? (value as number) : null;
};

export const formatWeatherValue = (field: string, value: number, units: ReturnType<typeof useUnits>) => {
  const whole = Math.round(value);
  switch (field) {
    case 'temperature':
      return units.formatTemperature(value).formatted;
    case 'windSpeed':
    case 'windGust':
      return units.formatWindSpeed(value).formatted;
    case 'pressureSurfaceLevel':
      return units.formatPressure(value).formatted;
    case 'rainIntensity':
    case 'precipitationIntensity': {
      const { formatted } = units.formatPrecipitation(value);
      return formatted && `${formatted}/hr`;
    }
    case 'rainAccumulation':
    case 'snowDepth':
      return units.formatPrecipitation(value).formatted;
    case 'visibility':
      return units.formatDistance(value).formatted;
    case 'cloudCover':
      return `${whole}%`;
    case 'epaIndex':
      return `${whole} · ${airQualityBands.find(({ to }) => whole <= to)?.level ?? 'Hazardous'}`;
    default:
      return String(Math.round(value * 10) / 10);
  }
};
