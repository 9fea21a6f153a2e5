import { type DateField, getRelativeTime, readDate } from '@libs/common/format/dates';
import { toDecimals } from '@libs/common/format/measures';
import { formatDisplayName } from '@libs/common/format/texts';

import type { ListedReport } from './records';

export const NO_VALUE = '—';

const orDash = (format: (value: number) => string) => (value: number | null | undefined) =>
  value == null || Number.isNaN(value) ? NO_VALUE : format(value);

/** Never a zero with a minus sign. */
const whole = (value: number) => Math.round(value) || 0;

export const formatFlowCfs = orDash((flow) => `${whole(flow).toLocaleString()} cfs`);
export const formatGageHeightFt = orDash((height) => `${toDecimals(height, 2)} ft`);
export const formatWaterTempF = orDash((temperature) => `${whole(temperature)}°F`);

/** Nothing for what is no time. */
export const readTime = (value: DateField) => readDate(value || undefined);

/** "Jan 5, 2025", in the way of the phone's region. */
export const formatReportDate = (value: DateField) =>
  readTime(value)?.toLocaleDateString(undefined, { month: 'short', day: 'numeric', year: 'numeric' }) ?? '';

const THIRTY_DAYS = 30 * 86_400_000;

/** "3 hours ago", and the day itself once it is long past. */
export const formatRelativeDate = (value: DateField) => {
  const date = readTime(value);
  if (!date) return '';
  return Date.now() - date.getTime() < THIRTY_DAYS ? getRelativeTime(date) : formatReportDate(date);
};

type Name = string | null | undefined;

export const getDisplayName = (firstName: Name, lastName: Name, fallback = 'Member') =>
  formatDisplayName({ firstName, lastName }, fallback);

export const timeOf = (report: Pick<ListedReport, 'publishedAt' | 'createdOn'>) =>
  report.publishedAt ?? report.createdOn;

export const waterNameOf = ({ waterbody }: Pick<ListedReport, 'waterbody'>) =>
  waterbody?.name || 'Unknown water';

/** "Ann Lee · 2 days ago". */
export const byline = (author: ListedReport['author'] | undefined, time: DateField) =>
  [getDisplayName(author?.firstName, author?.lastName, 'Shop staff'), formatRelativeDate(time)]
    .filter(Boolean)
    .join(' · ');
