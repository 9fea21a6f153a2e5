import { cToF, cmsToCfs, mToFt } from './conversions';
import { type Measured, type UnitSystem, formatElevation, formatFlow, formatTemperature } from './measures';
import { roundTo } from './numbers';

/**
 * What users call ideal at a gauge: flow in CFS, the water's height in feet, its temperature in °F. They type
 * and read it in their own units.
 */
export type IdealMetric = 'flow' | 'elevation' | 'temperature';

const metrics = {
  flow: { format: formatFlow, toCanonical: cmsToCfs },
  elevation: { format: formatElevation, toCanonical: mToFt },
  temperature: { format: formatTemperature, toCanonical: cToF },
};

/** In the shown unit, unrounded. */
export const formatCanonicalIdealValue = (kind: IdealMetric, value: Measured, system: UnitSystem) =>
  metrics[kind].format(value, system).raw;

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

type Stored = number | string | null | undefined;

/** The text for an input field. */
export const canonicalIdealToDisplayString = (kind: IdealMetric, stored: Stored, system: UnitSystem) => {
  const text = String(stored ?? '');
  if (system !== 'metric') return text;
  const shown = formatCanonicalIdealValue(kind, Number.parseFloat(text), system);
  return shown === null ? text : String(roundTo(shown, 2));
};

/** What to store for the text of an input field that the user changed. */
export const displayIdealToCanonicalString = (kind: IdealMetric, input: string, system: UnitSystem) => {
  const typed = Number.parseFloat(input);
  if (system !== 'metric' || !Number.isFinite(typed)) return input;
  return String(roundTo(metrics[kind].toCanonical(typed), 1));
};
