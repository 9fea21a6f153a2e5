// What the forms offer. These are the stored values too, so a changed word splits the programmes' data.

/** Ticking it asks for a free text. */
export const OTHER = 'Other';

export const SMELL_OPTIONS = [
  'Chemical',
  'Decomposition',
  'Earthy',
  'Fishy',
  'Iron',
  'Sewage',
  'Sulfur',
  OTHER,
];
export const CONCERNS = [
  'Altered flow patterns due to human impact',
  'Erosion/Sedimentation',
  'Flow Alteration',
  'Invasive Species',
  'Lack of Local Management',
  'Loss of Native Species',
  'River Access',
  'Trash',
  'Water Pollution',
  'Water Temperatures',
  OTHER,
];
export const HATCHES = [
  'Baetis',
  'Caddisflies',
  'Crane Flies',
  'Damselflies',
  'Green Drake',
  'Midges',
  'Pink Alberts',
  'PMDs',
  'Red Quills',
  'Scuds',
  'Terrestrials',
  'Trico',
  'Yellow Sally',
  OTHER,
];
export const ALGAE_COLORS = ['Blue-Green', 'Brown', 'Green', 'Milky White', 'Red', OTHER];
export const FISH_HABITATS = [
  'Cut Bank',
  'Large Cobble',
  'Logs/Branches',
  'None',
  'Small Cobble',
  'Submerged Vegetation',
  OTHER,
];
export const HATCHERY_SPECIES = ['Cutbows', 'Rainbows'];
export const NON_HATCHERY_SPECIES = [
  'Brook Trout',
  'Browns',
  'Cutbows',
  'Cutthroat',
  'Rainbows',
  'Whitefish',
  OTHER,
];
export const GRAIN_SIZE_OPTIONS = ['Boulders', 'Cobble', 'Gravel', 'Sand', 'Silt'];
export const ALGAE_LEVEL_OPTIONS = [
  { value: 1, label: 'None' },
  { value: 2 },
  { value: 3, label: 'Medium' },
  { value: 4 },
  { value: 5, label: 'High' },
];

export interface KeyedOption {
  label: string;
  value: string;
}

/** The one-page form stores keys in place of the words: "Logs/Branches" as "logsBranches". */
export const keyed = (...labels: string[]): KeyedOption[] =>
  labels.map((label) => ({
    label,
    value: label.toLowerCase().replace(/\W(\w)/g, (_, letter: string) => letter.toUpperCase()),
  }));

export const smellsOptions = keyed(
  'None',
  'Iron',
  'Earthy',
  'Sewage',
  'Sulfur',
  'Fishy',
  'Chemical',
  'Decomposition',
);
export const fishHabitatsOptions = keyed(
  'None',
  'Logs/Branches',
  'Small Cobble',
  'Large Cobble',
  'Submerged Vegetation',
  'Cut Bank',
);
export const hatchOptions = keyed('Mayflies', 'Caddisflies', 'Stoneflies', 'Midges', 'Craneflies');
export const concernsOptions = keyed('Trash', 'Fish kill', 'Erosion');
export const algaeColorOptions = keyed('Brown', 'Light Green', 'Yellow', 'Dark Green');
export const grainSizeOptions = keyed('Silt', 'Sand', 'Gravel', 'Cobble', 'Boulders');
