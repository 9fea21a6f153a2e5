import { type DateField, formatDateAs, formatDateToFriendly, readDate } from '@libs/common/format/dates';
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

const isDayOnly = (value: DateField) => typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value);

/** Milliseconds, digits, a date or an ISO text. A text without a time is that day here, not in Greenwich. */
export const readMoment = (value: DateField) => readDate(isDayOnly(value) ? `${value}T00:00` : value);

/** When it was caught. */
export const momentOf = (fish: Catch) => readMoment(fish.dateObject);

/** Empty when there is no date. */
export const formatCatchDate = (value: DateField) =>
  formatDateAs(readMoment(value), isDayOnly(value) ? 'MMM d, yyyy' : 'MMM d, yyyy, h:mm a');

/** The best date that a catch has, as the list and the detail show it. */
export const dateLineOf = ({ dateObject, date, createdOn }: Catch) =>
  formatCatchDate(dateObject) || formatCatchDate(date) || formatDateToFriendly(createdOn);
