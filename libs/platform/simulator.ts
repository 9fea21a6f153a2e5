import { settings } from '@libs/settings';
import { createStore } from 'zustand/vanilla';

import type { StoreVersion } from './appStore/storeVersion';
import type { AppStateName } from './device/appState';
import type { ShownNotification } from './device/notifications';
import type { Permission, PermissionStatus } from './device/permissions';
import type { Position } from './location/position';
import { createEvent } from './observable';
import { pause } from './pause';
import type { ContentCard } from './services/messaging';

/**
 * What a test or a tester has the browser pretend. Where nothing is set, the browser's own answer counts,
 * so a release never notices this module.
 */
export interface Simulation {
  online?: boolean;
  appState?: AppStateName;
  /** The user has travelled while the app ran. */
  hasLeftTimeZone?: boolean;
  /** The link that the app was opened with. */
  initialLink?: string;
  /** The link of the push message that the app was opened with. */
  initialPushLink?: string;
  /** What the experiment service answers, besides the defaults in localVariants.ts. */
  variants?: Record<string, string>;
  contentCards?: ContentCard[];
  /** With a position the location permissions are granted, unless `permissions` says otherwise. */
  position?: Position;
  /** Location is switched off in the phone's settings. */
  locationOff?: boolean;
  /** What each permission is now. */
  permissions: Partial<Record<Permission, PermissionStatus>>;
  /** What the user will answer when asked. */
  answers: Partial<Record<Permission, PermissionStatus>>;
  storeVersion?: StoreVersion;
  /** What the app has shown and not cancelled, oldest first. */
  notifications: ShownNotification[];
  /** How often the app has asked for a review in the store. */
  reviewRequests: number;
}

declare global {
  /** Set before the page loads (Playwright: `addInitScript`), for what has to hold from the first moment. */
  var tandrelStart: Partial<Simulation> | undefined;
}

export const simulation = createStore<Simulation>()(() => ({
  permissions: {},
  answers: {},
  notifications: [],
  reviewRequests: 0,
  ...(settings.testHandles ? globalThis.tandrelStart : undefined),
}));

/** Links that reach the running app from outside. */
export const incomingLinks = createEvent<string>();

/** The phone reports that it is now inside or outside a geofence, wherever it stands. */
export const crossedGeofences = createEvent<{ identifier: string; inside: boolean }>();

export const setPosition = (longitude: number, latitude: number, coords: Partial<Position['coords']> = {}) =>
  simulation.setState({
    position: {
      coords: {
        longitude,
        latitude,
        accuracy: 5,
        altitude: null,
        altitudeAccuracy: null,
        heading: null,
        speed: null,
        ...coords,
      },
      timestamp: new Date().toISOString(),
    },
  });

let walk = 0;

/** Goes to one point after the other, [longitude, latitude]. A new walk ends the one before. */
export const walkTrack = async (points: [number, number][], millisecondsPerPoint = 1000) => {
  const own = ++walk;
  for (const [longitude, latitude] of points) {
    if (own !== walk) return;
    setPosition(longitude, latitude);
    await pause(millisecondsPerPoint);
  }
};
