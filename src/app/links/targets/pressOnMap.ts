import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { pause, timeSince } from '@libs/platform/pause';

import type { MapStore } from '@/map/state/createMapStore';
import type { PressRegistry } from '@/map/state/pressRegistry';

import { LinkProblem } from './LinkProblem';

/** Until the map has taken over the screen from another tab, or is drawn for the first time. */
const settleMs = 500;
const patienceMs = 10_000;

/** Brings the map up and returns what it does at a press of this kind. Fails with `problem` if it never comes. */
export const pressOnMap = async <Name extends keyof PressRegistry>(
  map: MapStore,
  name: Name,
  problem: string,
): Promise<NonNullable<PressRegistry[Name]>> => {
  navigateToDashboardMap();
  await pause(settleMs);
  const start = Date.now();
  while (!map.getState()[name] && timeSince(start) < patienceMs) await pause(100);
  const press = map.getState()[name];
  if (!press) throw new LinkProblem(problem);
  return press;
};
