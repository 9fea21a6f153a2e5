/** The scales, paths and markers of every chart. Members of this folder import each other directly. */
export { ActiveDot, Crosshair } from './markers';
export { areaPath, linePath, type Scales } from './paths';
export {
  type ChartPoint,
  linearScale,
  nearestIndex,
  nearestPoint,
  type ScaleType,
  ticksOf,
  timeScale,
  valueScale,
} from './scales';
export { downsampleByBucket, getBucketMsForDays } from './thinning';
export { useChartDimensions } from './useChartDimensions';
export { useChartScales } from './useChartScales';
export { useChartTouch } from './useChartTouch';
export { type AveragesSeries, type IdealRange, SCRUB_LINGERS_MS } from './waterConditions/chartModel';
export { WaterConditionsChart } from './waterConditions/WaterConditionsChart';
