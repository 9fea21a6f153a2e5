import { parseJson } from '@libs/platform/storage/parseJson';
import type { GeoJsonProperties } from 'geojson';

export type EventRecord = Record<string, unknown>;

const getEventsArray = (properties: GeoJsonProperties): (EventRecord | null)[] => {
  const events = parseJson(properties?.Events ?? properties?.events);
  return Array.isArray(events) ? events : [];
};

const isDated = (event: EventRecord | null): event is EventRecord & { event_timestamp: number } =>
  typeof event?.event_timestamp === 'number';

/** Of those that a place lists, the next one first. */
export const getUpcomingEvents = (properties: GeoJsonProperties, now = Date.now()) =>
  getEventsArray(properties)
    .filter(isDated)
    .filter((event) => event.event_timestamp >= now)
    .toSorted((a, b) => a.event_timestamp - b.event_timestamp);
