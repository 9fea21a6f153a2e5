import { backgroundLocation } from '@libs/platform/location/backgroundLocation';

import { keptTracks } from './keptTracks';
import type { SessionRecord } from './session';
import { locationsAlong, Track, type TrackLocation } from './Track';

const LEAD_MS = 30_000;

/**
 * For the first position after a start alone: the phone may have found it long before. The others' times come from the
 * satellites, and by a phone's fast clock they are old as well.
 */
export const isFromBefore = (startedAt: string | null, time: string) =>
  Date.parse(time) < Date.parse(startedAt ?? '') - LEAD_MS;

/** All that was recorded before a restart: what was kept for its owner, and the phone's positions after that. */
export const readTrack = async ({ startedAt, routeUuid }: SessionRecord) => {
  const positions: TrackLocation[] = await backgroundLocation.getPositions();
  const kept = keptTracks().find(({ uuid }) => uuid === routeUuid);
  const isNew = ({ timestamp }: TrackLocation) => !kept || Date.parse(timestamp) > Date.parse(kept.endTime);
  return new Track([
    ...(kept ? locationsAlong(kept) : []),
    ...positions.filter((each, index) => index > 0 || !isFromBefore(startedAt, each.timestamp)).filter(isNew),
  ]);
};
