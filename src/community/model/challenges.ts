import { type DateField, dateMs, formatDateAs } from '@libs/common/format/dates';
import { counted } from '@libs/common/format/texts';
import type { ChallengeDetailsFragment } from '@libs/data-access/generated/graphql';

export type Challenge = ChallengeDetailsFragment & {
  waterbodyId?: number | null;
  waterbodyName?: string | null;
};

/** What a challenge can count. Distances are miles, whatever the user's units. */
export const CHALLENGE_METRICS = {
  distance: { formLabel: 'Total Distance', label: 'Distance', unit: 'miles', example: 50 },
  route_count: { formLabel: 'Number of Routes', label: 'Routes', unit: 'count', example: 10 },
  unique_waters: { formLabel: 'Unique Waters Paddled', label: 'Unique Waters', unit: 'count', example: 10 },
  active_days: { formLabel: 'Active Days', label: 'Active Days', unit: 'days', example: 15 },
};
export type ChallengeMetric = keyof typeof CHALLENGE_METRICS;

export const metricLabel = (metric: string) => CHALLENGE_METRICS[metric as ChallengeMetric]?.label ?? metric;

export const shortUnit = (unit: string | null) => (unit === 'miles' ? 'mi' : unit === 'count' ? null : unit);

/** "50 mi", or "10" alone. */
export const withUnit = (goal: number, unit: string | null) => (unit ? `${goal} ${unit}` : `${goal}`);

export const formatTotal = (metric: string | undefined, total: number | string | null) =>
  (Number(total) || 0).toFixed(metric === 'distance' ? 1 : 0);

export const hasEnded = ({ endDate }: Pick<Challenge, 'endDate'>, now = Date.now()) =>
  dateMs(endDate) !== 0 && dateMs(endDate) < now;

export const progressPercent = ({ goal, myProgress }: Pick<Challenge, 'goal' | 'myProgress'>) =>
  goal && myProgress ? Math.round(Math.min((Number(myProgress.currentValue) || 0) / goal, 1) * 100) : 0;

/** Empty unless both days are known. */
export const formatDateRange = ({ startDate, endDate }: Challenge, pattern: string) => {
  const days = [formatDateAs(startDate, pattern), formatDateAs(endDate, pattern)];
  return days.every(Boolean) ? days.join(' – ') : '';
};

const DAY = 86_400_000;

export const endsInLabel = (endDate: DateField, now = Date.now()) => {
  if (!dateMs(endDate)) return '';
  const days = Math.ceil((dateMs(endDate) - now) / DAY);
  return days <= 0 ? 'Ends today' : `Ends in ${counted(days, 'day')}`;
};

export const ordinal = (rank: number) => {
  const isTeen = rank % 100 >= 11 && rank % 100 <= 13;
  return `${rank}${(!isTeen && ['th', 'st', 'nd', 'rd'][rank % 10]) || 'th'}`;
};

export const splitChallenges = <Dated extends Pick<Challenge, 'startDate' | 'endDate'>>(
  challenges: readonly Dated[],
  now = Date.now(),
) => {
  const start = ({ startDate }: Dated) => dateMs(startDate);
  const end = ({ endDate }: Dated) => dateMs(endDate);
  return {
    active: challenges.filter((each) => start(each) <= now && end(each) >= now),
    coming: challenges.filter((each) => start(each) > now).toSorted((a, b) => start(a) - start(b)),
    completed: challenges.filter((each) => end(each) < now).toSorted((a, b) => end(b) - end(a)),
  };
};
