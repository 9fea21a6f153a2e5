import { cfsToCms, cmsToCfs } from '@libs/common/format/conversions';
import { isFiniteNumber, roundTo, toFiniteNumber, withDecimalPoint } from '@libs/common/format/numbers';

import type { DisplayConverters } from './useConvertedDecimalInput';

/** What isn't a number stays as it was typed. */
const converted = (text: string, convert: (value: number) => number, decimals: number) => {
  const value = toFiniteNumber(text);
  return value === null ? text : String(roundTo(convert(value), decimals));
};

/** River flow is stored in cubic feet per second. Build the pair once for a unit system. */
export const createCfsDisplayConverters = (isMetric: boolean): DisplayConverters => ({
  toDisplay: (value) => {
    const text = String(value ?? '');
    return isMetric ? converted(text, cfsToCms, 2) : text;
  },
  toCanonical: (typed) => {
    const text = isFiniteNumber(withDecimalPoint(typed)) ? withDecimalPoint(typed) : typed;
    return isMetric ? converted(text, cmsToCfs, 1) : text;
  },
});
