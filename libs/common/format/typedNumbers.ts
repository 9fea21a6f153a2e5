// How numbers are typed. A form holds the stored value, and only its field converts.
import { cToF, cmsToCfs, kmhToMph, kmToMi, mbarToInHg, mmToIn, mToFt } from './conversions';
import {
  formatElevation,
  formatFlow,
  formatPrecipitation,
  formatPressure,
  formatTemperature,
  formatVisibility,
  formatWindSpeed,
  type UnitSystem,
} from './measures';
import { roundTo, toFiniteNumber, withDecimalPoint } from './numbers';

export type StoredNumber = string | number | null | undefined;

export interface DisplayConverters {
  /** From the stored value to the text that is shown. */
  toDisplay: (value: StoredNumber) => string;
  /** From the typed text to the value that is stored. What is no number stays, so that the form can complain. */
  toCanonical: (text: string) => string;
  /** It can be below zero: the keyboard needs a minus. */
  isSigned?: boolean;
}

/** For what has one unit everywhere, or none. */
export const plainNumber: DisplayConverters = {
  toDisplay: (value) => String(value ?? ''),
  toCanonical: (text) => (toFiniteNumber(withDecimalPoint(text)) === null ? text : withDecimalPoint(text)),
};

interface Entry {
  format: typeof formatFlow;
  toImperial: (value: number) => number;
  /** Decimals of a converted value. */
  shown: number;
  /** As many as it takes for a typed value to come back as it was. */
  stored: number;
  isSigned?: boolean;
}

const measures = {
  temperature: { format: formatTemperature, toImperial: cToF, shown: 1, stored: 2, isSigned: true },
  flow: { format: formatFlow, toImperial: cmsToCfs, shown: 2, stored: 1 },
  /** Of the water at a gauge. */
  elevation: { format: formatElevation, toImperial: mToFt, shown: 2, stored: 2, isSigned: true },
  length: { format: formatElevation, toImperial: mToFt, shown: 2, stored: 2 },
  windSpeed: { format: formatWindSpeed, toImperial: kmhToMph, shown: 1, stored: 2 },
  pressure: { format: formatPressure, toImperial: mbarToInHg, shown: 1, stored: 3 },
  precipitation: { format: formatPrecipitation, toImperial: mmToIn, shown: 1, stored: 3 },
  visibility: { format: formatVisibility, toImperial: kmToMi, shown: 1, stored: 2 },
} satisfies Record<string, Entry>;

export type Measure = keyof typeof measures;

export const unitOf = (measure: Measure, system: UnitSystem) => measures[measure].format(null, system).unit;

const converted = (text: string, convert: (value: number) => number, decimals: number) => {
  const value = toFiniteNumber(text);
  return value === null ? text : String(roundTo(convert(value), decimals));
};

/** Of a measure that is stored in imperial units. `decimals` are those of the converted text. */
export const convertersOf = (
  measure: Measure,
  system: UnitSystem,
  decimals = measures[measure].shown,
): DisplayConverters => {
  const { format, toImperial, stored, isSigned }: Entry = measures[measure];
  if (system === 'imperial') return { ...plainNumber, isSigned };
  return {
    isSigned,
    toDisplay: (value) =>
      converted(plainNumber.toDisplay(value), (number) => format(number, system).raw ?? number, decimals),
    toCanonical: (text) => converted(plainNumber.toCanonical(text), toImperial, stored),
  };
};
