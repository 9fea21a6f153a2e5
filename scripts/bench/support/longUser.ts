import { randomUUID } from 'node:crypto';

import type { Position } from 'geojson';

import type { Credentials } from '../../../e2e/support/accounts';
import { catches } from '../../../local-backend/graphql/data/catches';
import { DAY, HOUR } from '../../../local-backend/graphql/data/dates';
import { journalEntries } from '../../../local-backend/graphql/data/journal';
import { milesOf, routes } from '../../../local-backend/graphql/data/routes';
import { newUser, sampleUser, users } from '../../../local-backend/graphql/data/users';
import { round, vary } from '../../../local-backend/graphql/data/vary';
import { waypoints } from '../../../local-backend/graphql/data/waypoints';
import type { Collection, StoredRecord } from '../../../local-backend/graphql/store';
import { rivers } from '../../../local-backend/region';

const YEARS = 10;
const POSITIONS = 1000;
/** Where `openApp` starts the map, and how far that shows to each side, in degrees. */
const home = [-111.69, 45.4] as const;
const around = [0.06, 0.07] as const;
const NEAR_HOME = 200;

const lines = rivers.features.map(({ geometry }) => geometry.coordinates);
const allPlaces = lines.flat();
const placesNearHome = allPlaces.filter((place) =>
  home.every((middle, axis) => Math.abs(place[axis]! - middle) < around[axis]!),
);
const spread = (places: Position[], index: number, count: number) =>
  places[Math.floor((index / count) * places.length)]!;

/** A day's way down a river, a position each 15 m, as a receiver gives them. */
const recording = (number: number) => {
  const long = lines.filter(({ length }) => length > POSITIONS / 10);
  const line = long[number % long.length]!;
  const first = Math.floor(vary(number) * (line.length - POSITIONS / 10));
  return Array.from({ length: POSITIONS }, (_, i) => {
    const [from, to] = line.slice(first + Math.floor(i / 10));
    return [0, 1].map((axis) =>
      round(from![axis]! + ((to![axis]! - from![axis]!) * (i % 10)) / 10 + vary(number, i, axis) / 1e4, 7),
    );
  });
};

export interface Amounts {
  trips?: number;
  routes?: number;
  catches?: number;
  waypoints: number;
}

/** Somebody whose records are spread over ten years, and copied from those of the sample user. */
export const addUser = (amounts: Amounts): Credentials => {
  const user = newUser(`${randomUUID()}@tandrel.example`, 'river-time', {
    firstName: 'Ada',
    lastName: 'Rivers',
  });
  users.put(user);

  const fill = <T extends StoredRecord>(
    collection: Collection<T>,
    samples: T[],
    count = 0,
    change: (index: number, time: number) => object,
  ) =>
    Array.from({ length: count }, (_, i) => {
      const time = Math.round(Date.now() - ((i + 0.5) * YEARS * 365 * DAY) / count);
      return collection.put({
        ...samples[i % samples.length]!,
        uuid: randomUUID(),
        owner: user.uuid,
        createdBy: user.id,
        createdOn: String(time),
        updatedOn: String(time),
        ...change(i, time),
      });
    });

  const hours = (time: number) => ({
    startTime: new Date(time - 4 * HOUR).toISOString(),
    endTime: new Date(time).toISOString(),
  });
  const ownRoutes = fill(routes, routes.of(sampleUser()).slice(0, 1), amounts.routes, (i, time) => {
    const coordinates = recording(i);
    return {
      id: `${user.id}${i}`,
      title: `Route ${i}`,
      geom: { type: 'LineString', coordinates },
      distance: milesOf(coordinates),
      ...hours(time),
    };
  });
  const ownWaypoints = fill(waypoints, waypoints.of(sampleUser()).slice(0, 3), amounts.waypoints, (i) => ({
    title: `Place ${i}`,
    geometry: JSON.stringify({
      type: 'Point',
      coordinates:
        i < NEAR_HOME
          ? spread(placesNearHome, i, Math.min(NEAR_HOME, amounts.waypoints))
          : spread(allPlaces, i, amounts.waypoints),
    }),
  }));
  fill(journalEntries, journalEntries.of(sampleUser()).slice(0, 2), amounts.trips, (i, time) => ({
    id: `${user.id}${i}`,
    title: `Trip ${i}`,
    tripDate: new Date(time).toISOString().slice(0, 10),
    ...hours(time),
    isPublic: false,
    routeUuids: ownRoutes.slice(i, i + 1).map(({ uuid }) => uuid),
    zozedUzorUuids: ownWaypoints.slice(i, i + 1).map(({ uuid }) => uuid),
  }));
  fill(catches, catches.of(sampleUser()).slice(1, 36), amounts.catches, (_, time) => ({
    dateObject: String(time),
  }));
  return { email: user.email, password: 'river-time' };
};
