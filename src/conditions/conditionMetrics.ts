import { getFriendlyPrecipitationType } from '@libs/common/format/weatherWords';
import type { useUnits } from '@libs/common/units';

import type { WeatherForecastHour } from './forecastHours';
import { PRESSURE_TREND_LABELS, type PressureTrend } from './pressureTrend';

type Units = ReturnType<typeof useUnits>;
type Values = NonNullable<WeatherForecastHour['values']>;
type Value = number | null | undefined;

/** What a note under the number may speak of. */
export interface Surroundings {
  now: Partial<Values>;
  high: Value;
  low: Value;
  trend: PressureTrend | null;
}

interface Metric {
  field: keyof Values;
  /** Of the line in the chart. */
  color: string;
  unit: (units: Units) => string;
  /** In the user's units, as the large number shows it. */
  convert: (value: number, units: Units) => number;
  /** With the shorter one for where there is little room. Of what nobody knows it says nothing. */
  note: (around: Surroundings, units: Units) => readonly [full: string, condensed: string];
}

const noNote = ['', ''] as const;

const asItIs = (value: number) => value;
const degrees = (value: number, { formatTemperature }: Units) =>
  Math.round(formatTemperature(value).raw ?? value);
const degreesText = (value: Value, units: Units) =>
  typeof value === 'number' ? String(degrees(value, units)) : '--';

export const conditionMetrics = {
  Temp: {
    field: 'temperature',
    color: '#03C674',
    unit: () => '°',
    convert: degrees,
    note: ({ high, low }, units) => {
      const note = `H: ${degreesText(high, units)}° L: ${degreesText(low, units)}°`;
      return [note, note];
    },
  },
  Precip: {
    field: 'precipitationProbability',
    color: '#00AFCE',
    unit: () => '%',
    convert: asItIs,
    note: ({ now }) => {
      if (now.precipitationType == null) return noNote;
      if (now.precipitationType === 0) return ['No precipitation expected', 'No precip'];
      const [amount, kind] = [
        now.precipitationIntensity ?? '--',
        getFriendlyPrecipitationType(now.precipitationType),
      ];
      return [`${amount}" ${kind} expected per hour`, `${amount}"/hr ${kind}`];
    },
  },
  Wind: {
    field: 'windSpeed',
    color: '#B9C9C4',
    unit: ({ formatWindSpeed }) => formatWindSpeed(0).unit,
    convert: (value, { formatWindSpeed }) => Math.round(formatWindSpeed(value).raw ?? value),
    note: ({ now }, { formatWindSpeed }) => {
      if (now.windGust == null) return noNote;
      if (now.windGust <= 0.5) return ['Calm winds', 'Calm'];
      const gust = formatWindSpeed(now.windGust).formatted;
      return [`Gusts up to ${gust}`, `${gust} Gusts`];
    },
  },
  Pressure: {
    field: 'pressureSurfaceLevel',
    color: '#A71186',
    unit: ({ formatPressure }) => formatPressure(0).unit,
    convert: (value, { formatPressure }) => Number(formatPressure(value, { digits: 2 }).value),
    note: ({ trend }) =>
      trend ? [PRESSURE_TREND_LABELS[trend], PRESSURE_TREND_LABELS[trend]] : ['Barometric pressure', ''],
  },
  Humidity: {
    field: 'humidity',
    color: '#FF4E3C',
    unit: () => '%',
    convert: asItIs,
    note: () => ['Relative humidity', ''],
  },
  Visibility: {
    field: 'visibility',
    color: '#8A9AC5',
    unit: ({ formatDistance }) => formatDistance(0).unit,
    convert: (value, { formatDistance }) => Math.round(formatDistance(value).raw ?? value),
    note: ({ now }) => {
      if (now.visibility == null) return noNote;
      return now.visibility >= 5 ? ['Good visibility', 'Good'] : ['Poor Visibility', 'Poor'];
    },
  },
} satisfies Record<string, Metric>;

export type MetricKey = keyof typeof conditionMetrics;
export const metricKeys = Object.keys(conditionMetrics) as MetricKey[];

export const metricOf = (key: MetricKey): Metric => conditionMetrics[key];
