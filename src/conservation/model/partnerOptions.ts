import { OTHER, SMELL_OPTIONS } from './options';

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
