import { type DateField, dateMs, formatDateAs } from '@libs/common/format/dates';
import { formatCamelCaseToUserFriendly } from '@libs/common/format/texts';
import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { geoDistance } from '@libs/common/geo/distances';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import type { GetEventQuery } from '@libs/data-access/generated/graphql';

export type PaddleEvent = NonNullable<GetEventQuery['event']>;

export const RSVP_STATUSES = ['going', 'interested', 'declined'] as const;
export type RsvpStatus = (typeof RSVP_STATUSES)[number];

/** Nothing for what the app doesn't know as an answer. */
export const normalizePreviousRsvpStatus = (value: unknown) =>
  RSVP_STATUSES.find((status) => status === value);

export const EVENT_TYPE_LABELS = {
  paddle: 'Paddle',
  meetup: 'Meetup',
  cleanup: 'Cleanup',
  race: 'Race',
  clinic: 'Clinic',
  tournament: 'Tournament',
  fly_tying: 'Fly Tying',
};
export type EventType = keyof typeof EVENT_TYPE_LABELS;

/** The kinds that a user can choose; the others only come from the server. */
export const EVENT_TYPE_CHOICES = (['paddle', 'meetup', 'cleanup', 'race', 'clinic'] as const).map(
  (value) => ({
    value,
    label: EVENT_TYPE_LABELS[value],
  }),
);

export const eventTypeLabel = (type: string | null | undefined) =>
  EVENT_TYPE_LABELS[type as EventType] ?? formatCamelCaseToUserFriendly(type?.replaceAll('_', ' '));

/** Where an event takes place, as its form holds it. */
export interface EventLocation {
  name: string;
  longitude: number;
  latitude: number;
  waterId?: number;
  poiId?: number;
}

/** "Saturday, Jun 14 @ 9:30am" */
export const formatEventDate = (startTime: DateField) => formatDateAs(startTime, 'EEEE, MMM d @ h:mmaaa');

/** "Saturday, June 14 @ 9:30am" */
export const formatLongEventDate = (startTime: DateField) =>
  formatDateAs(startTime, 'EEEE, MMMM d @ h:mmaaa');

/** "Sat, Jun 14, 9:30 AM" */
export const formatShortEventDate = (startTime: DateField) => formatDateAs(startTime, 'EEE, MMM d, h:mm a');

type Named = { name: string | null } | null;

export const eventPlaceName = (event: { water?: Named; poi?: Named; locationName: string | null }) =>
  event.water?.name || event.poi?.name || event.locationName || 'Location TBD';

/** Without a height, and no line or area. */
export const asPosition = (value: unknown) =>
  areValidCoordinates(value) && value.length === 2 ? value : undefined;

export const eventCoords = ({ coordinates }: { coordinates?: unknown }) =>
  asPosition((parseGeometry(coordinates) as { coordinates?: unknown } | null | undefined)?.coordinates);

/** The nearest first, and those without a position last. */
export const byDistance = <Placed extends { coordinates?: unknown }>(
  events: Placed[],
  from?: Coordinates,
) => {
  if (!from) return events;
  const measured = events.map((event) => {
    const position = eventCoords(event);
    return { event, miles: position ? geoDistance(from, position) : Number.MAX_VALUE };
  });
  return measured.toSorted((a, b) => a.miles - b.miles).map(({ event }) => event);
};

type Timed = Pick<PaddleEvent, 'startTime' | 'endTime' | 'myRsvpStatus'>;

/** An event that has begun is upcoming until it ends. */
export const splitEvents = <Event extends Timed>(events: readonly Event[], now = Date.now()) => {
  const eventTimeMs = ({ startTime, endTime }: Event) => dateMs(endTime || startTime);
  return {
    upcoming: events
      .filter((event) => eventTimeMs(event) >= now)
      .toSorted((a, b) => eventTimeMs(a) - eventTimeMs(b)),
    attended: events
      .filter((event) => eventTimeMs(event) < now && event.myRsvpStatus === 'going')
      .toSorted((a, b) => eventTimeMs(b) - eventTimeMs(a)),
  };
};

/** The operations that list events, by name. */
export const EVENT_LISTS = [
  'GetMyUpcomingEvents',
  'DiscoverEvents',
  'GetPaddleGroupEvents',
  'GetEventsForWater',
  'GetEventsForPoi',
];
