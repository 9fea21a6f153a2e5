import { MAP_LAYERS_DRAWER_LAST_TOGGLED } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { parseJson } from '@libs/platform/storage/parseJson';

/** Families of layers, each of which remembers what was switched last. */
export const LastToggledStorageEnum = {
  CARP_SLAM: 'carpSlam',
  CELL_COVERAGE: 'cellCoverage',
  HATCHES: 'hatches',
  SPECIES: 'species',
  WEATHER: 'weather',
} as const;
type Family = (typeof LastToggledStorageEnum)[keyof typeof LastToggledStorageEnum];

const read = (): object => parseJson(Storage.getItem(MAP_LAYERS_DRAWER_LAST_TOGGLED)) ?? {};

export const rememberToggled = (family: Family, item: { name?: string; label?: string }) =>
  Storage.setItem(MAP_LAYERS_DRAWER_LAST_TOGGLED, JSON.stringify({ ...read(), [family]: item }));
