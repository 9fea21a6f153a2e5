import { backgroundLocation } from '@libs/platform/location/backgroundLocation';

import { keptTracks } from './keptTracks';
import type { SessionRecord } from './session';
import { locationsAlong, Track, type TrackLocation } from './Track';

/** The phone's first position may be one that it found a moment before the start. */
const LEAD_MS = 30_000;

export const belongsTo = (startedAt: string | null) => {
  const earliest = Date.parse(startedAt ?? '') - LEAD_MS;
  return ({ sample, timestamp }: TrackLocation) => !sample && Date.parse(timestamp) >= earliest;
};

/** All that was recorded before a restart: what was kept for its owner, and the phone's positions after that. */
export const readTrack = async ({ startedAt, routeUuid }: SessionRecord) => {
  const positions: TrackLocation[] = await backgroundLocation.getPositions();
  const kept = keptTracks().find(({ uuid }) => uuid === routeUuid);
  const isNew = ({ timestamp }: TrackLocation) => !kept || Date.parse(timestamp) > Date.parse(kept.endTime);
  return new Track([
    ...(kept ? locationsAlong(kept) : []),
    ...positions.filter(belongsTo(startedAt)).filter(isNew),
  ]);
};
