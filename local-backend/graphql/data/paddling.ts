import { DAY, timeOf } from './dates';
import { type JournalEntry, journalEntries } from './journal';
import { type Route, routes } from './routes';
import type { User } from './users';
import { round } from './vary';

export const metrics = ['distance', 'route_count', 'unique_waters', 'active_days'] as const;

export type Paddling = Record<(typeof metrics)[number], number>;

interface Period {
  from: number;
  to: number;
  /** Only trips on this water count, and the routes that belong to them. */
  waterId?: number | null;
}

/** What a user did in a period, from routes and trips. */
export const paddlingOf = (user: User, { from, to, waterId }: Period): Paddling => {
  const isIn = ({ createdOn }: Route | JournalEntry) => timeOf(createdOn) >= from && timeOf(createdOn) <= to;
  const trips = journalEntries
    .of(user)
    .filter(isIn)
    .filter(({ closestWaterbodyId }) => !waterId || closestWaterbodyId === String(waterId));
  const lines = routes
    .of(user)
    // Neither a line that was only drawn nor a friend's was paddled.
    .filter(({ routeSource, copyOf }) => routeSource === 'TRACKED' && !copyOf)
    .filter(isIn)
    .filter(({ uuid }) => !waterId || trips.some(({ routeUuids }) => routeUuids?.includes(uuid)));
  const days = [...lines, ...trips].map(({ createdOn }) => Math.floor(timeOf(createdOn) / DAY));
  return {
    distance: round(
      lines.reduce((sum, { distance }) => sum + (distance ?? 0), 0),
      2,
    ),
    route_count: lines.length,
    unique_waters: new Set(trips.flatMap(({ closestWaterbodyId }) => closestWaterbodyId ?? [])).size,
    active_days: new Set(days).size,
  };
};
