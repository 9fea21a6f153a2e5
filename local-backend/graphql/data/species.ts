import type { Context } from '../context';

type Row = [
  common: string,
  scientific: string,
  group: string | null,
  code: string | null,
  popular: number | null,
];

const rows: Row[] = [
  ['Rainbow Trout', 'Oncorhynchus mykiss', 'Trout', 'RBT', 1],
  ['Brown Trout', 'Salmo trutta', 'Trout', 'BNT', 2],
  ['Yellowstone Cutthroat Trout', 'Oncorhynchus virginalis bouvieri', 'Trout', 'YCT', 3],
  ['Westslope Cutthroat Trout', 'Oncorhynchus lewisi', 'Trout', 'WCT', null],
  ['Brook Trout', 'Salvelinus fontinalis', 'Trout', 'BKT', null],
  ['Bull Trout', 'Salvelinus confluentus', 'Trout', 'BLT', null],
  ['Mountain Whitefish', 'Prosopium williamsoni', 'Whitefish', 'MWF', 5],
  ['Arctic Grayling', 'Thymallus arcticus', 'Whitefish', 'AGR', null],
  ['Smallmouth Bass', 'Micropterus dolomieu', 'Bass', 'SMB', 4],
  ['Largemouth Bass', 'Micropterus nigricans', 'Bass', 'LMB', null],
  ['Yellow Perch', 'Perca flavescens', 'Perch', 'YPE', null],
  ['Walleye', 'Sander vitreus', 'Perch', 'WAE', 6],
  ['Northern Pike', 'Esox lucius', 'Pike', 'NOP', 7],
  // Some have no group, some no layer on the map.
  ['Common Carp', 'Cyprinus carpio', null, 'CCP', null],
  ['Burbot', 'Lota lota', null, null, null],
];

export const species = rows.map(
  ([nameCommon, nameScientific, occurrenceGrouping, speciesCode, popularOrder], i) => ({
    id: i + 1,
    nameCommon,
    nameScientific,
    occurrenceGrouping,
    speciesCode,
    popularOrder,
    thumbnailUrl: (_: unknown, { origin }: Context) =>
      `${origin}/library/species/thumbnails/${nameCommon.toLowerCase().replaceAll(' ', '-')}-thumbnail.png`,
  }),
);
