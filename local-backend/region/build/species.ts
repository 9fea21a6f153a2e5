import type { LakeSpecies } from '../types';

/** Which fish live together, each with how many there are of them. */
const communities: [string, keyof LakeSpecies][][] = [
  [
    ['Rainbow Trout', 'speciesMedium'],
    ['Yellow Perch', 'speciesVeryHigh'],
    ['Northern Pike', 'speciesVeryLow'],
    // Known to live there, but never counted.
    ['Burbot', 'species'],
  ],
  [
    ['Rainbow Trout', 'speciesHigh'],
    ['Brown Trout', 'speciesVeryHigh'],
    ['Mountain Whitefish', 'speciesMedium'],
  ],
  [
    ['Westslope Cutthroat Trout', 'speciesHigh'],
    ['Brook Trout', 'speciesLow'],
  ],
  [
    ['Arctic Grayling', 'speciesLow'],
    ['Yellowstone Cutthroat Trout', 'speciesMedium'],
  ],
];

const communityOf = (id: number) => communities[id % communities.length]!;

const named = (fish: [string, unknown][]) => fish.map(([name]) => name).join(', ');

export const speciesOf = (id: number) => named(communityOf(id));

export const lakeSpeciesOf = (id: number): LakeSpecies => {
  const fish = communityOf(id);
  const of = (abundance: keyof LakeSpecies) => named(fish.filter((each) => each[1] === abundance));
  return {
    species: named(fish),
    speciesVeryHigh: of('speciesVeryHigh'),
    speciesHigh: of('speciesHigh'),
    speciesMedium: of('speciesMedium'),
    speciesLow: of('speciesLow'),
    speciesVeryLow: of('speciesVeryLow'),
  };
};
