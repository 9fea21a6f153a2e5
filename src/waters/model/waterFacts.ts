import { toFiniteNumber } from '@libs/common/format/numbers';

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

export const findDescriptionSection = <Section extends { label?: string | null }>(
  sections: readonly (Section | null)[] | null | undefined,
  label: string,
) => sections?.find((section) => section?.label === label) ?? undefined;

/** Everything that isn't a river is called a lake. */
export const normalizeWaterbodyType = (type: string | null | undefined) =>
  !type || type === 'STILL_WATER' ? 'LAKE' : type;

/** Of the map, ids are numbers; of the server, texts. */
export const parseWaterbodyId = (value: unknown) => toFiniteNumber(value) ?? undefined;
