/*
 * Binds the shared formatters to the units in force, so that components pass only a value and
 * options. The provider supplies the system, the table of formatters is wrapped for it, and the
 * result is memoized together with the setter.
 */
import {
  formatCanonicalIdealRange,
  formatCanonicalIdealValue,
  type IdealMetric,
} from '@libs/common/format/idealValues';
import {
  formatDistance,
  formatElevation,
  formatFlow,
  formatPressure,
  formatPrecipitation,
  formatShortLength,
  formatTemperature,
  formatTemperatureFromCelsius,
  formatWeight,
  formatWeightFromLb,
  formatWindSpeed,
  type FormatOptions,
  type FormattedValue,
  type Measured,
  type UnitSystem,
} from '@libs/common/format/measures';
import { useMemo } from 'react';

import { useUnitSystem } from './UnitSystemProvider';

/**
 * The keys become the names in the hook's result, and the type below follows from them. An entry
 * must take value, system and options in that order.
 */
const formatters = {
  formatTemperature,
  formatTemperatureFromCelsius,
  formatDistance,
  formatShortLength,
  formatElevation,
  formatWeight,
  formatWeightFromLb,
  formatWindSpeed,
  formatFlow,
  formatPressure,
  formatPrecipitation,
};

type Formatters = Record<
  keyof typeof formatters,
  (value: Measured, options?: FormatOptions) => FormattedValue
>;

/**
 * `Object.fromEntries` forgets the names of the keys, hence the cast; it holds because each entry
 * of the table is mapped under its own name.
 */
const formattersFor = (system: UnitSystem) =>
  Object.fromEntries(
    Object.entries(formatters).map(([name, format]) => [
      name,
      (value: Measured, options?: FormatOptions) => format(value, system, options),
    ]),
  ) as Formatters;

/** The formatters for the user's units. The same record until the user chooses others. */
export const useUnits = () => {
  const { system, setSystem } = useUnitSystem();
  return useMemo(
    () => ({
      system,
      setSystem,
      ...formattersFor(system),
      // The two ideal formatters take the system last, after a kind, so they don't fit the table
      // and are bound by hand.
      formatCanonicalIdealValue: (kind: IdealMetric, value: Measured) =>
        formatCanonicalIdealValue(kind, value, system),
      formatCanonicalIdealRange: (kind: IdealMetric, low: Measured, high: Measured) =>
        formatCanonicalIdealRange(kind, low, high, system),
    }),
    [system, setSystem],
  );
};
