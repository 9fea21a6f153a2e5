import { cfsToCms, cmsToCfs } from '@libs/common/format/conversions';
import { convertText, isFiniteNumber, withDecimalPoint } from '@libs/common/format/numbers';

import type { DisplayConverters } from './useConvertedDecimalInput';

/** River flow is stored in cubic feet per second. Build the pair once for a unit system. */
export const createCfsDisplayConverters = (isMetric: boolean): DisplayConverters => ({
  toDisplay: (value) => {
    const text = String(value ?? '');
    return isMetric ? convertText(text, cfsToCms, 2) : text;
  },
  toCanonical: (typed) => {
    const text = isFiniteNumber(withDecimalPoint(typed)) ? withDecimalPoint(typed) : typed;
    return isMetric ? convertText(text, cmsToCfs, 1) : text;
  },
});
