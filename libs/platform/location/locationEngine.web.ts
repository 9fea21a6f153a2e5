import { distance } from '@turf/distance';

import { createEvent } from '../observable';
import { crossedGeofences, simulation } from '../simulator';
import type * as phone from './locationEngine';
import { type Position, watchPosition } from './position';

/** A page has no background: this works for as long as it is open. */
export const positions: typeof phone.positions = createEvent();
export const failures: typeof phone.failures = createEvent();
export const crossings: typeof phone.crossings = createEvent();

crossedGeofences.listen(crossings.send);

let stopWatching: (() => void) | undefined;
let updating = false;
let regions: phone.Region[] = [];

const receive = (position: Position) => {
  const { longitude, latitude } = position.coords;
  if (updating) positions.send(position);
  for (const region of regions) {
    const metres = distance([region.longitude, region.latitude], [longitude, latitude], { units: 'meters' });
    crossings.send({ identifier: region.identifier, inside: metres <= region.radius });
  }
};

const update = (options?: phone.EngineOptions) => {
  stopWatching?.();
  stopWatching =
    updating || regions.length ? watchPosition(receive, options, (error) => failures.send(error)) : undefined;
};

export const startUpdates: typeof phone.startUpdates = async (options) => {
  updating = true;
  update(options);
};

export const isLocationOn: typeof phone.isLocationOn = async () => !simulation.getState().locationOff;

export const isUpdating: typeof phone.isUpdating = async () => updating;

export const stopUpdates: typeof phone.stopUpdates = async () => {
  updating = false;
  update();
};

export const isWatching: typeof phone.isWatching = async () => regions.length > 0;

export const watchRegions: typeof phone.watchRegions = async (next) => {
  regions = next;
  update();
};
