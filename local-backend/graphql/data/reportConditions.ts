import type { CreateShopReportInput } from '../../generated/resolvers';
import { byDistance } from './distance';
import { gaugesAlong, isPlain } from './gauges';
import { measuredAt } from './measured';
import type { ShopReport } from './shops';
import { round } from './vary';
import { waterById } from './waters';

type Said = Pick<CreateShopReportInput, 'waterbodyId'> & Partial<CreateShopReportInput>;

/** How it is at the water, but for what the author says. */
export const reportConditions = (input: Said, time = Date.now()): ShopReport['conditions'] => {
  const { waterbodyId, crowding, flowCfsOverride, waterTempFOverride, weatherSummaryOverride } = input;
  const centre = waterById(waterbodyId)!.centerOfWater.coordinates;
  // The one whose readings the author has seen.
  const [gauge] = byDistance(gaugesAlong(waterbodyId).filter(isPlain), ({ point }) => point, centre);
  const { flow, waterTemp, phrase, currentTemp } = measuredAt(time, centre, gauge?.item);
  const sourceOf = (said: unknown, source: string) => (said == null ? source : 'manual');
  return {
    crowding,
    flowCfs: flowCfsOverride ?? flow,
    flowSource: sourceOf(flowCfsOverride, 'gauge'),
    waterTempF: waterTempFOverride ?? waterTemp,
    waterTempSource: sourceOf(waterTempFOverride, 'gauge'),
    weatherSummary: weatherSummaryOverride ?? `${phrase} ${round(currentTemp)}°F`,
    weatherSource: sourceOf(weatherSummaryOverride, 'forecast'),
  };
};
