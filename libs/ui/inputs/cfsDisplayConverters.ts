import { convertersOf } from '@libs/common/format/typedNumbers';

/** River flow is stored in cubic feet per second. */
export const createCfsDisplayConverters = (isMetric: boolean) =>
  convertersOf('flow', isMetric ? 'metric' : 'imperial');
