import { byProperty } from '@/map/state/layerKit/expressions';

/** From rare to abundant. */
const colors = ['#E1D219', '#E0A93B', '#E1913D', '#E16E32', '#E0421D', '#8B0000'];

/** How many sightings reach each colour, by the species' code. */
const sightings = {
  MS135: [1, 158, 530, 1097, 1989, 3335],
  AR994: [1, 41, 127, 277, 638, 1058],
  MM970: [1, 8, 27, 60, 110, 197],
  PS151: [1, 2, 5, 9, 17, 32],
  CA432: [1, 24, 70, 141, 1505, 2523],
};

/**
 * For `AllOccurrenceSpeciesLayer`, whose tiles name each count by the code in lower case. No layer draws them: that
 * one is still empty.
 */
export const FILL_COLORS = Object.fromEntries(
  Object.entries(sightings).map(([code, counts]) => [
    code,
    byProperty(
      code.toLowerCase(),
      ...counts.map((count, index): [number, string] => [count, colors[index]!]),
    ),
  ]),
);
