import { CrowdingLevel, type ReportRating, type WaterType } from '@libs/data-access/generated/graphql';

/** Whole class names: the styles are made from those that stand in the code. */
const ratingColors = {
  EXCELLENT: 'bg-icon-success-01',
  GOOD: 'bg-icon-success-01',
  FAIR: 'bg-icon-warning-01',
  POOR: 'bg-icon-danger-01',
} satisfies Record<ReportRating, string>;

/** The best first. */
export const ratings = Object.keys(ratingColors) as ReportRating[];

export const ratingLabel = (rating: ReportRating) => (ratings.includes(rating) ? rating : '');
export const ratingToColorToken = (rating: ReportRating) => ratingColors[rating] ?? 'bg-icon-neutral-03';

const waterTypeLabels: Partial<Record<WaterType, string>> = {
  RIVER: 'RIVER',
  RIVER_ROUTE: 'RIVER',
  RIVER_SECTION: 'RIVER',
  LAKE_ROUTE: 'LAKE',
  STILL_WATER: 'LAKE',
  OCEAN_ROUTE: 'OCEAN',
  WHITEWATER_ROUTE: 'WHITEWATER',
};

export const getWaterTypeLabel = (type: WaterType | null | undefined) =>
  type ? waterTypeLabels[type] : undefined;

export const crowdingLabels = {
  LIGHT: 'Light',
  MODERATE: 'Moderate',
  HEAVY: 'Heavy',
} satisfies Record<CrowdingLevel, string>;

/** Authors choose among five levels, the server knows three. */
export const mapCrowdingLevelToEnum = (level: number | null) => {
  if (level === null) return null;
  if (level <= 2) return CrowdingLevel.Light;
  return level === 3 ? CrowdingLevel.Moderate : CrowdingLevel.Heavy;
};
