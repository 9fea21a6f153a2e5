import type { CreateShopReportInput } from '../../generated/resolvers';
import { gaugesAlong, hasReadings, readings } from './gauges';
import type { ShopReport } from './shops';
import { round } from './vary';
import { waterById } from './waters';
import { weatherAt } from './weather';

const toFahrenheit = (celsius: number) => round((celsius * 9) / 5 + 32, 1);

/** How it is at the water now, but for what the author says. */
export const reportConditions = (input: CreateShopReportInput): ShopReport['conditions'] => {
  const { waterbodyId, crowding, flowCfsOverride, waterTempFOverride, weatherSummaryOverride } = input;
  const gauge = gaugesAlong(waterbodyId).find(hasReadings);
  const { flow, temperature } = gauge ? readings(gauge) : {};
  const { phrase, temperature: air } = weatherAt(
    Date.now(),
    waterById(waterbodyId)!.centerOfWater.coordinates,
  );
  const sourceOf = (said: unknown, source: string) => (said == null ? source : 'manual');
  return {
    crowding,
    flowCfs: flowCfsOverride ?? (flow?.amount == null ? null : Number(flow.amount)),
    flowSource: sourceOf(flowCfsOverride, 'gauge'),
    waterTempF:
      waterTempFOverride ?? (temperature?.amount == null ? null : toFahrenheit(Number(temperature.amount))),
    waterTempSource: sourceOf(waterTempFOverride, 'gauge'),
    weatherSummary: weatherSummaryOverride ?? `${phrase} ${round(air)}°F`,
    weatherSource: sourceOf(weatherSummaryOverride, 'forecast'),
  };
};
