import { isFiniteNumber, toFiniteNumber } from '@libs/common/format/numbers';
import { z } from 'zod';

import type { FollowedFlowStation } from '@/myWaters/model/items';

const bound = (end: string) =>
  z.string().refine((text) => text === '' || isFiniteNumber(text), `ideal ${end} must be a number`);

/** Its bounds are texts in the stored units, whatever their fields show. An empty one is no bound. */
export const stationSchema = z.object({
  waterName: z.string(),
  stationName: z.string(),
  idealFlowLow: bound('low'),
  idealFlowHigh: bound('high'),
  idealGageHeightLow: bound('low'),
  idealGageHeightHigh: bound('high'),
  idealTempLow: bound('low'),
  idealTempHigh: bound('high'),
});

export type StationValues = z.infer<typeof stationSchema>;
type Bound = Exclude<keyof StationValues, 'waterName' | 'stationName'>;

export const idealRows = [
  { metric: 'flow', kind: 'flow', word: 'Flow', low: 'idealFlowLow', high: 'idealFlowHigh' },
  {
    metric: 'gageHeight',
    kind: 'elevation',
    word: 'Height',
    low: 'idealGageHeightLow',
    high: 'idealGageHeightHigh',
  },
  { metric: 'temperature', kind: 'temperature', word: 'Temp', low: 'idealTempLow', high: 'idealTempHigh' },
] as const;

const eachBound = <Value>(valueOf: (name: Bound) => Value) =>
  Object.fromEntries(
    idealRows.flatMap(({ low, high }) => [low, high]).map((name) => [name, valueOf(name)]),
  ) as Record<Bound, Value>;

export const valuesOf = (station: FollowedFlowStation): StationValues => ({
  waterName: station.waterName ?? '',
  stationName: station.stationName || station.flowSite?.name || '',
  ...eachBound((name) => String(station[name] ?? '')),
});

/** What the tour fills in. */
export const exampleRanges = {
  ...eachBound(() => ''),
  idealGageHeightLow: '2',
  idealGageHeightHigh: '3',
  idealFlowLow: '900',
  idealFlowHigh: '990',
};

export const inputOf = (values: StationValues) => ({
  ...values,
  ...eachBound((name) => toFiniteNumber(values[name])),
});

export const savedRangesEvent = (input: ReturnType<typeof inputOf>) => ({
  water_name: input.waterName,
  station_name: input.stationName,
  ideal_flow_high: input.idealFlowHigh ?? undefined,
  ideal_flow_low: input.idealFlowLow ?? undefined,
  ideal_gage_height_high: input.idealGageHeightHigh ?? undefined,
  ideal_gage_height_low: input.idealGageHeightLow ?? undefined,
  ideal_temp_high: input.idealTempHigh ?? undefined,
  ideal_temp_low: input.idealTempLow ?? undefined,
});
