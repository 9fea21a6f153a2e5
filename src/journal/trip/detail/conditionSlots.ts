import type { UnitSystem } from '@libs/common/format/measures';
import {
  convertersOf,
  type DisplayConverters,
  type Measure,
  plainNumber,
  unitOf,
} from '@libs/common/format/typedNumbers';

import type { JournalFormState } from './formState';

/** Digits, one point, and a minus in front. Commas stay until the whole text is read. */
export const sanitizeNumeric = (text: string) => {
  const kept = text.replace(/[^\d.,-]/g, '');
  const [whole, ...rest] = kept.replaceAll('-', '').split('.');
  return `${kept.startsWith('-') ? '-' : ''}${whole}${rest.length ? `.${rest.join('')}` : ''}`;
};

type Field =
  | 'airTemp'
  | 'cloudCover'
  | 'windSpeed'
  | 'windDirection'
  | 'flowAmount'
  | 'gageHeight'
  | 'waterTemp';

/** A trip's conditions as their fields take them. `change` is what a new value changes in the trip. */
export const conditionSlots = (trip: JournalFormState, system: UnitSystem) => {
  const plain = (field: Field, suffix?: string, converters: DisplayConverters = plainNumber) => ({
    ...converters,
    suffix,
    canonicalValue: trip[field],
    change: (text: string): Partial<JournalFormState> => ({ [field]: text || null }),
  });
  const slot = (field: Field, measure: Measure) =>
    plain(field, unitOf(measure, system), convertersOf(measure, system));
  const degrees = unitOf('temperature', system);
  return {
    airTemp: slot('airTemp', 'temperature'),
    cloudCover: plain('cloudCover', '%'),
    windSpeed: slot('windSpeed', 'windSpeed'),
    windDirection: plain('windDirection'),
    gageHeight: slot('gageHeight', 'elevation'),
    flowAmount:
      trip.flowUnit && trip.flowUnit.toLowerCase() !== 'cfs'
        ? plain('flowAmount', trip.flowUnit)
        : slot('flowAmount', 'flow'),
    // It has a unit of its own; one without is in °F.
    waterTemp: trip.waterTempUnit
      ? { ...plain('waterTemp', trip.waterTempUnit), isSigned: true }
      : {
          ...slot('waterTemp', 'temperature'),
          toCanonical: plainNumber.toCanonical,
          change: (text: string) =>
            text ? { waterTemp: text, waterTempUnit: degrees } : { waterTemp: null },
        },
  };
};
