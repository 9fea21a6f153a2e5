/** The scales, paths and markers of every chart. Members of this folder import each other directly. */
export { ActiveDot, Crosshair } from './markers';
export { areaPath, linePath } from './paths';
export { type ChartPoint, linearScale, nearestPoint, type ScaleType, timeScale, valueScale } from './scales';
export { downsampleByBucket, getBucketMsForDays } from './thinning';
export { useChartDimensions } from './useChartDimensions';
export { useChartScales } from './useChartScales';
export { useChartTouch } from './useChartTouch';
export { type IdealRange, SCRUB_LINGERS_MS } from './waterConditions/chartModel';
export { WaterConditionsChart } from './waterConditions/WaterConditionsChart';
