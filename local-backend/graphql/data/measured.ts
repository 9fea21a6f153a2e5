import type { Position } from 'geojson';

import { gaugesAlong, isPlain, readings } from './gauges';
import { conditionsAt } from './historicalConditions';
import { round } from './vary';

type Gauge = Parameters<typeof readings>[0];

/** Of a gauge's numbers; null for what it didn't measure. */
const numberOf = (amount: unknown) => (amount == null || amount === '' ? null : Number(amount));

const toFahrenheit = (celsius: number) => round((celsius * 9) / 5 + 32, 1);

export const gaugeOn = (waterId?: string | number | null) => gaugesAlong(String(waterId)).find(isPlain);

/** A moment at the water, as the weather service and the gauge tell it: in °F, cfs and feet. */
export const measuredAt = (time: number, place: Position, gauge?: Gauge) => {
  const { flow, gageHeight, temperature } = gauge ? readings(gauge, time) : {};
  const celsius = numberOf(temperature?.amount);
  return {
    ...conditionsAt(time, place),
    flow: numberOf(flow?.amount),
    gageHeight: numberOf(gageHeight?.amount),
    waterTemp: celsius === null ? null : toFahrenheit(celsius),
  };
};
