import { fToC, inHgToMbar, miToKm, mphToKmh } from '@libs/common/format/conversions';
import type { UnitSystem } from '@libs/common/format/measures';

import type { WeatherVisibility } from '@/map/state/records';

const metricUnits: Record<string, [unit: string, convert: (value: number) => number] | undefined> = {
  '°F': ['°C', fToC],
  mph: ['km/h', mphToKmh],
  inHg: ['mbar', inHgToMbar],
  mi: ['km', miToKm],
};

const spread = (low: number, high: number) =>
  high <= low
    ? [low, high]
    : [0, 1, 2, 3, 4].map((step) => Math.round((low + (step * (high - low)) / 4) * 10) / 10);

/** What stands above and below an overlay's colours. */
export const weatherLegend = (overlay: WeatherVisibility, system: UnitSystem) => {
  const { units = '', low, high, scale, subtitle, prefix = '', suffix = '' } = overlay;
  const [unit, convert] = (system === 'metric' && metricUnits[units]) || [units, Number];
  const bound = (value?: number) => (value === undefined ? 0 : convert(value));
  return {
    title: subtitle ? `${unit} ${subtitle}` : unit,
    values: (scale?.length ? scale : spread(bound(low), bound(high))).map(
      (value) => `${prefix}${value}${suffix}`,
    ),
  };
};
