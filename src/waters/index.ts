export { ShowAllCommentsScreen } from './community/ShowAllCommentsScreen';
export { PhotoSubmissionsProvider } from './photos/PhotoSubmissions';
export { useSpeciesList } from './species/useSpeciesList';
export { waterDrawers } from './waterDrawers';
export { ReadingPill } from './gauge/pills';
export { firstMetric, formatAmount, type GaugeMetric } from './gauge/section/gaugeMetrics';
export { type RangeStatus, shownRange, statusOfAmount } from './gauge/section/rangeStatus';
export { toSeries } from './gauge/section/series';
export { WaterConditionsSection } from './gauge/section/WaterConditionsSection';
