import { capitalize } from '@libs/common/format/texts';
import type { PhotoFragment } from '@libs/data-access/generated/graphql';

/** A logged catch. Any field may be missing, and older records hold some numbers as texts. */
export type Catch = Partial<PhotoFragment> & { uuid: string };

export const getPreferredSpecies = ({ species, estimatedSpecies }: Partial<Catch>) =>
  species || estimatedSpecies || null;

/** The form in which names of waters and species are offered and compared. */
export const toTitleCase = (value: unknown) => (typeof value === 'string' ? capitalize(value) : '');

/** "Brown Trout + Madison River". */
export const formatCatchName = (fish: Partial<Catch>) =>
  [getPreferredSpecies(fish), fish.river].filter(Boolean).join(' + ') || 'Journal Entry';
