import { fToC } from '@libs/common/format/conversions';
import type { UnitSystem } from '@libs/common/format/measures';
import { toFiniteNumber } from '@libs/common/format/numbers';
import { getFriendlyWeatherDescription } from '@libs/common/format/weatherWords';

import type { WaterAttributes } from './placeKinds';

/** "Brook Trout, Brown Trout" as the server keeps it. */
export const parseSpecies = (text: string | null | undefined) =>
  (text ?? '')
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);

/** What is said of a water that is on the year's list of endangered rivers. */
export const extractEndangeredValues = (attributes: WaterAttributes) => {
  if (!attributes?.['endangered']) return null;
  const text = (key: string) => {
    const value = attributes[key];
    return typeof value === 'string' ? value : undefined;
  };
  return {
    endangeredBlurb: text('endangered_blurb'),
    endangeredThreat: text('endangered_threat'),
    endangeredCta: text('endangered_cta'),
    endangeredUrl: text('endangered_url'),
  };
};

export type EndangeredValues = NonNullable<ReturnType<typeof extractEndangeredValues>>;

interface Hour {
  values?: { temperature?: number | null; weatherCode?: number | null } | null;
}

/** "72° and mostly clear". */
export const formatCurrentWeather = (hour: Hour | null | undefined, system: UnitSystem = 'imperial') => {
  if (!hour?.values) return null;
  const { temperature, weatherCode } = hour.values;
  const degrees = system === 'metric' ? fToC(temperature ?? 0) : (temperature ?? 0);
  return `${Math.round(degrees)}° and ${getFriendlyWeatherDescription(weatherCode)}`;
};

export const findDescriptionSection = <Section extends { label?: string | null }>(
  sections: readonly (Section | null)[] | null | undefined,
  label: string,
) => sections?.find((section) => section?.label === label) ?? undefined;

/** Everything that isn't a river is called a lake. */
export const normalizeWaterbodyType = (type: string | null | undefined) =>
  !type || type === 'STILL_WATER' ? 'LAKE' : type;

/** Of the map, ids are numbers; of the server, texts. */
export const parseWaterbodyId = (value: unknown) => toFiniteNumber(value) ?? undefined;
