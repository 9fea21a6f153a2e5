import { miToKm } from '@libs/common/format/conversions';
import type { UnitSystem } from '@libs/common/format/measures';

import { parseNumber } from './curatedRoute';

/** "12.0 MI." */
export const formatDistance = (value: unknown, system: UnitSystem = 'imperial') => {
  const miles = parseNumber(value);
  if (miles === null) return 'N/A';
  return system === 'metric' ? `${miToKm(miles).toFixed(1)} KM.` : `${miles.toFixed(1)} MI.`;
};

const steps: [RegExp, string][] = [
  [/<\s*br\s*\/?>/gi, '\n'],
  [/<\/\s*(p|div|li|h[1-6]|tr)\s*>/gi, '\n\n'],
  [/<[^>]*>|&nbsp;/g, ' '],
  [/&lt;/g, '<'],
  [/&gt;/g, '>'],
  [/&quot;/g, '"'],
  [/&#39;|&apos;/g, "'"],
  // Last, so that nothing is decoded twice.
  [/&amp;/g, '&'],
  [/[ \t]*\r?\n[ \t]*/g, '\n'],
  [/[ \t]{2,}/g, ' '],
  [/\n{3,}/g, '\n\n'],
];

/** Unlike the function of this name in `libs/common`, it keeps lines and paragraphs. */
export const extractTextFromHtml = (html: string | null | undefined) =>
  steps.reduce((text, [pattern, replacement]) => text.replace(pattern, replacement), html ?? '').trim();
