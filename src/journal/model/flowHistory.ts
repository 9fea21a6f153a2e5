import { toFiniteNumber } from '@libs/common/format/numbers';

import type { Catch } from './catches';

export interface FlowReading {
  date?: string | null;
  /** Cubic feet per second, feet, and °C. */
  flow?: number | string | null;
  gageHeight?: number | string | null;
  temperature?: number | string | null;
}

/** What its gauge read in the week before a catch, oldest first. */
export interface FlowHistory {
  /** The catch's uuid. */
  photo: string;
  flowData: readonly FlowReading[];
}

type FlowTrend = 'falling' | 'steady' | 'rising';

const none: readonly FlowReading[] = [];
const indexes = new WeakMap<readonly FlowHistory[], Map<string, readonly FlowReading[]>>();

export const readingsOf = ({ uuid }: Catch, histories: readonly FlowHistory[]) => {
  let index = indexes.get(histories);
  if (!index) {
    index = new Map(histories.map(({ photo, flowData }) => [photo, flowData]));
    indexes.set(histories, index);
  }
  return index.get(uuid) ?? none;
};

/** Over the last four readings. */
export const extractFlowTrend = (
  fish: Catch,
  histories: readonly FlowHistory[],
  field: 'flow' | 'gageHeight',
  threshold: number,
): FlowTrend => {
  const readings = readingsOf(fish, histories);
  const first = toFiniteNumber(readings.at(-4)?.[field]);
  const last = toFiniteNumber(readings.at(-1)?.[field]);
  if (first === null || last === null || Math.abs(last - first) <= threshold) return 'steady';
  return last > first ? 'rising' : 'falling';
};
