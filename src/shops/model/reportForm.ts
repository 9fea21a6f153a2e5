import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import type { ReportRating } from '@libs/data-access/generated/graphql';

import { readTime, timeOf } from './formats';
import { mapCrowdingLevelToEnum } from './labels';
import type { ReportConditionOverrides } from './liveConditions';
import type { ListedReport, ShopWater } from './records';

export const detailFields = ['hatches', 'recommendedFlies', 'techniques', 'outlook'] as const;
const textFields = ['body', ...detailFields] as const;

export type DetailField = (typeof detailFields)[number];

export interface ReportForm extends Record<(typeof textFields)[number], string> {
  rating: ReportRating | null;
  reportedAt: Date;
  /** From here on, only a new report has them. */
  water: ShopWater | null;
  overrides: ReportConditionOverrides;
  crowdingLevel: number | null;
  flowStationId: string | null;
  location: Coordinates | null;
}

/** What was said of the water before doesn't hold for this one. */
export const withWater = (water: ShopWater | null) => ({
  water,
  overrides: { flowCfs: null, waterTempF: null, weatherSummary: null },
  flowStationId: null,
  location: null,
});

/** The form as it opens, for a report or for a new one. */
export const formOf = (report?: ListedReport): ReportForm => ({
  rating: report?.rating ?? null,
  reportedAt: (report && readTime(timeOf(report))) ?? new Date(),
  body: report?.body ?? '',
  hatches: report?.hatches ?? '',
  recommendedFlies: report?.recommendedFlies ?? '',
  techniques: report?.techniques ?? '',
  outlook: report?.outlook ?? '',
  crowdingLevel: null,
  ...withWater(null),
});

/** Where the conditions are taken: the author's point, or else the middle of the water. */
export const pointOf = ({ location, water }: ReportForm) => {
  const point = location ?? water?.centerOfWater?.coordinates;
  return areValidCoordinates(point) ? point : undefined;
};

export const isTimeChanged = (form: ReportForm, opened: ReportForm) =>
  form.reportedAt.getTime() !== opened.reportedAt.getTime();

/** Conditions can't be set without a water, so the water stands for them. */
export const hasChanges = (form: ReportForm, opened: ReportForm) =>
  !!form.water ||
  form.rating !== opened.rating ||
  isTimeChanged(form, opened) ||
  textFields.some((field) => form[field].trim() !== opened[field].trim());

/** What a new report and an edit both send. Nothing while a rating or a text is missing. */
export const writtenInput = (form: ReportForm, opened: ReportForm) => {
  const body = form.body.trim();
  if (!form.rating || !body) return undefined;
  return {
    rating: form.rating,
    body,
    hatches: form.hatches.trim() || null,
    recommendedFlies: form.recommendedFlies.trim() || null,
    techniques: form.techniques.trim() || null,
    outlook: form.outlook.trim() || null,
    // Only then, so that a server that doesn't know the field takes all other reports.
    ...(isTimeChanged(form, opened) && { publishedAt: form.reportedAt.toISOString() }),
  };
};

/** For null the server takes its own readings, which are right unless the author chose another source. */
export const conditionsInput = (form: ReportForm, live: ReportConditionOverrides) => {
  const isSourceChosen = !!form.flowStationId || !!form.location;
  const valueOf = <Key extends keyof ReportConditionOverrides>(key: Key) =>
    form.overrides[key] ?? (isSourceChosen ? live[key] : null);
  return {
    flowCfsOverride: valueOf('flowCfs'),
    waterTempFOverride: valueOf('waterTempF'),
    weatherSummaryOverride: valueOf('weatherSummary'),
    crowding: mapCrowdingLevelToEnum(form.crowdingLevel),
  };
};
