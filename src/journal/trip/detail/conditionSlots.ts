import {
  cmsToCfs,
  cfsToCms,
  cToF,
  fToC,
  ftToM,
  kmhToMph,
  mphToKmh,
  mToFt,
} from '@libs/common/format/conversions';
import {
  formatElevation,
  formatFlow,
  formatTemperature,
  formatWindSpeed,
  type UnitSystem,
} from '@libs/common/format/measures';
import { convertText, withDecimalPoint } from '@libs/common/format/numbers';

import type { JournalFormState } from './formState';

/** Digits, one point, and a minus in front. */
export const sanitizeNumeric = (text: string) => {
  const kept = text.replace(/[^\d.-]/g, '');
  const [whole, ...rest] = kept.replaceAll('-', '').split('.');
  return `${kept.startsWith('-') ? '-' : ''}${whole}${rest.length ? `.${rest.join('')}` : ''}`;
};

/** Many keyboards have a comma in place of the point. */
export const cleanTypedNumber = (text: string) => sanitizeNumeric(withDecimalPoint(text));

type Convert = (value: number) => number;
type Field =
  | 'airTemp'
  | 'cloudCover'
  | 'windSpeed'
  | 'windDirection'
  | 'flowAmount'
  | 'gageHeight'
  | 'waterTemp';

/** A trip's conditions in the user's units: what each slot shows, and what typing into it changes. */
export const conditionSlots = (trip: JournalFormState, system: UnitSystem) => {
  const slot = (field: Field, suffix?: string, toMetric?: Convert, fromMetric?: Convert) => {
    const isMetric = system === 'metric';
    return {
      suffix,
      value: convertText(trip[field] ?? '', isMetric ? toMetric : undefined, 2),
      change: (text: string): Partial<JournalFormState> => ({
        [field]: convertText(text, isMetric ? fromMetric : undefined, 1) || null,
      }),
    };
  };
  const degrees = formatTemperature(null, system).unit;
  return {
    airTemp: slot('airTemp', degrees, fToC, cToF),
    cloudCover: slot('cloudCover', '%'),
    windSpeed: slot('windSpeed', formatWindSpeed(null, system).unit, mphToKmh, kmhToMph),
    windDirection: slot('windDirection'),
    gageHeight: slot('gageHeight', formatElevation(null, system).unit, ftToM, mToFt),
    flowAmount:
      trip.flowUnit && trip.flowUnit.toLowerCase() !== 'cfs'
        ? slot('flowAmount', trip.flowUnit)
        : slot('flowAmount', formatFlow(null, system).unit, cfsToCms, cmsToCfs),
    // It has a unit of its own; one without is in °F.
    waterTemp: trip.waterTempUnit
      ? slot('waterTemp', trip.waterTempUnit)
      : {
          ...slot('waterTemp', degrees, fToC),
          change: (text: string) =>
            text ? { waterTemp: text, waterTempUnit: degrees } : { waterTemp: null },
        },
  };
};
