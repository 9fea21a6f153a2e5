import { type Measured, type UnitSystem, formatElevation, formatFlow, formatTemperature } from './measures';
import { convertersOf, type StoredNumber } from './typedNumbers';

/**
 * What users call ideal at a gauge: flow in CFS, the water's height in feet, its temperature in °F. They type
 * and read it in their own units.
 */
export type IdealMetric = 'flow' | 'elevation' | 'temperature';

const formats = { flow: formatFlow, elevation: formatElevation, temperature: formatTemperature };

/** In the shown unit, unrounded. */
export const formatCanonicalIdealValue = (kind: IdealMetric, value: Measured, system: UnitSystem) =>
  formats[kind](value, system).raw;

/** Both ends, or neither. */
export const formatCanonicalIdealRange = (
  kind: IdealMetric,
  low: Measured,
  high: Measured,
  system: UnitSystem,
): [low: number, high: number] | [null, null] => {
  const from = formatCanonicalIdealValue(kind, low, system);
  const to = formatCanonicalIdealValue(kind, high, system);
  return from === null || to === null ? [null, null] : [from, to];
};

/** The text for an input field. */
export const canonicalIdealToDisplayString = (kind: IdealMetric, stored: StoredNumber, system: UnitSystem) =>
  convertersOf(kind, system, 2).toDisplay(stored);

/** What to store for the text of an input field that the user changed. */
export const displayIdealToCanonicalString = (kind: IdealMetric, input: string, system: UnitSystem) =>
  convertersOf(kind, system).toCanonical(input);
