/** Halves go up. */
export const roundTo = (value: number, decimals: number) =>
  Math.round(value * 10 ** decimals) / 10 ** decimals;

export const formatNumberWithCommas = (value: number) => {
  const [whole = '', ...fraction] = String(value).split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.');
};

/** For the axis of a chart: "1.5M", "3k". */
export const formatAxisNumber = (value: number) => {
  const short = (count: number) => (Number.isInteger(count) ? String(count) : count.toFixed(1));
  if (value >= 1_000_000) return `${short(value / 1_000_000)}M`;
  if (value >= 1000) return `${short(value / 1000)}k`;
  return formatNumberWithCommas(value);
};

/** In the way of the phone's region. What is no number stays as it is, and zero is no news. */
export const numberWithCommas = (value: number | string | null | undefined) => {
  if (!value) return '';
  return Number.isNaN(Number(value)) ? String(value) : Number(value).toLocaleString();
};

/** Up to three figures or so: "1,250", "12.5", "0.25". */
export const prettyNumber = (value: number, decimals?: number) => {
  const size = Math.abs(value);
  const usual = size < 1 ? 2 : size < 100 ? 1 : 0;
  return formatNumberWithCommas(roundTo(value, decimals ?? usual));
};

/** `Number` would also read "0x10" and "0b1". */
const decimal = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** Forms, servers and map features give numbers as texts, too. */
export const toFiniteNumber = (value: unknown) => {
  const number = typeof value === 'string' && decimal.test(value.trim()) ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : null;
};

/** Takes out what groups figures in the phone's region: "1,200 cfs" to "1200 cfs". */
export const ungrouped = (typed: string, locale?: string) => {
  const separator = /\D/.exec((1_000_000).toLocaleString(locale))?.[0] ?? ',';
  const mark = /\s/.test(separator) ? '\\s' : `[${separator}]`;
  const grouped = new RegExp(`^-?[1-9]\\d{0,2}(${mark}\\d{3})+(?!\\d)`);
  return typed.trim().replace(grouped, (figures) => figures.replace(/[^\d-]/g, ''));
};

/**
 * Many keypads have a comma for the point: "12,5" is 12.5. Where a comma groups figures, "1,200" is 1200. One
 * point is always the decimal one, as the fields themselves show it.
 */
export const withDecimalPoint = (typed: string, locale?: string) =>
  (/^[^.,]*\.[^.,]*$/.test(typed) ? typed.trim() : ungrouped(typed, locale)).replace(',', '.');

export const isFiniteNumber = (value: unknown) => toFiniteNumber(value) !== null;

interface LengthEstimates {
  estimatedLengthBody?: number | null;
  estimatedLengthEye?: number | null;
}

/** A fish's length in inches, from its body or else its eye. */
export const getEstimatedLength = ({ estimatedLengthBody, estimatedLengthEye }: LengthEstimates) => {
  const body = estimatedLengthBody ?? 0;
  return roundTo(body > 0 ? body : (estimatedLengthEye ?? 0), 1);
};

/** The number that a text begins with: "12 cfs" is 12. */
export const leadingNumber = (value: unknown) => toFiniteNumber(Number.parseFloat(String(value)));

/** Where the limits cross, `least` holds. */
export const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value));
