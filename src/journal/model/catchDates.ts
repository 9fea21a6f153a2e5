/** Which of its dates a catch goes by differs from screen to screen. Each screen has its own function here. */
import { type DateField, formatDateAs, formatDateToFriendly, readDate } from '@libs/common/format/dates';

import type { Catch } from './catches';

const isDayOnly = (value: DateField) => typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value);

/** Milliseconds, digits, a date or an ISO text. A text without a time is that day here, not in Greenwich. */
export const readMoment = (value: DateField) => readDate(isDayOnly(value) ? `${value}T00:00` : value);

/** Empty when there is no date. */
export const formatCatchDate = (value: DateField) =>
  formatDateAs(readMoment(value), isDayOnly(value) ? 'MMM d, yyyy' : 'MMM d, yyyy, h:mm a');

/** When it was caught, or nothing: for filters, sums by month and trip, the gauge's week and the charts of trends. */
export const momentOf = (fish: Catch) => readMoment(fish.dateObject);

/** For the page of one month, which leaves out no catch that has any date. */
export const anyDateOf = (fish: Catch) => readMoment(fish.dateObject || fish.date || fish.createdOn);

/** For the insight "time of day", and the rows of catches under all insights: `date` has no time of day. */
export const timeOf = (fish: Catch) => readMoment(fish.dateObject || fish.createdOn);

/** For a catch's row in the journal and the top of its page. */
export const dateLineOf = ({ dateObject, date, createdOn }: Catch) =>
  formatCatchDate(dateObject) || formatCatchDate(date) || formatDateToFriendly(createdOn);

/** For a catch's drawer on the map. */
export const formatEntryDate = ({ dateObject, date }: Catch) =>
  formatDateToFriendly(readMoment(dateObject || date));
