import { keyed, OTHER, SMELL_OPTIONS } from './options';

export const HATCHES = [
  'None',
  'Green Drake',
  'Baetis',
  'Pink Alberts',
  'Trico',
  'PMDs',
  'Red Quills',
  'Yellow Sally',
  'Crane Flies',
  'Caddisflies',
  'Midges',
  OTHER,
];
export const HATCHERY_SPECIES = ['None', 'Rainbows', 'Cutbows', OTHER];
export const NON_HATCHERY_SPECIES = [
  'None',
  'Browns',
  'Whitefish',
  'Cutbows',
  'Cutthroat',
  'Rainbows',
  'Brook Trout',
  OTHER,
];
export const SMELLS = ['None', ...SMELL_OPTIONS];
export const CONCERNS = [
  'None',
  'Trash',
  'Altered flow patterns due to human impact',
  'Erosion/Sedimentation',
  OTHER,
];

// The same answers by key. The partner's form stores the words above, so no screen offers these.
const keyedRows = (rows: string[], keys: Record<string, string> = {}) =>
  keyed(...rows.filter((row) => row !== OTHER)).map(({ label, value }) => ({
    label,
    value: keys[label] ?? value,
  }));

export { smellsOptions } from './options';
export const hatchOptions = keyedRows(HATCHES, { Caddisflies: 'caddisFlies' });
export const hatcherySpeciesOptions = keyedRows(HATCHERY_SPECIES);
export const nonHatcherySpeciesOptions = keyedRows(NON_HATCHERY_SPECIES);
export const concernsOptions = keyedRows(CONCERNS, {
  'Altered flow patterns due to human impact': 'alteredFlowPatterns',
});
