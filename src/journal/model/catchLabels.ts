import { toText } from '@libs/common/format/texts';

/** How deep the fish took, by a catch's `waterColumn`. */
export const waterColumnFriendlyMap: Record<number, string> = {
  1: 'Bottom',
  2: 'Near Bottom',
  3: 'Mid-column',
  4: 'Near Surface',
  5: 'Surface',
};

/** The steps in between have no name. */
export const waterClarityFriendlyMap: Record<number, string> = {
  1: 'Gin Clear',
  2: '',
  3: 'Weak coffee',
  4: '',
  5: 'Chocolate milk',
};

/** The same as the tiles of a form, each name on two lines. */
export const WATER_CLARITY_OPTIONS = Object.entries(waterClarityFriendlyMap).map(([value, name]) => ({
  value: Number(value),
  label: name.replace(' ', '\n') || undefined,
}));

const asText = (value: unknown) => toText(value) ?? '';

/** A species that the user has emptied stays empty; only one that was never given takes the fallback. */
export const resolvedSpeciesForDisplay = (species: unknown, fallback?: unknown) =>
  asText(species ?? fallback);
