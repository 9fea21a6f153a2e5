import { currentJournal, type PersistedOperation, writeOf } from '@libs/data-access/client/journal';
import { Storage } from '@libs/data-access/storage/storage';
import { readRecords } from '@libs/platform/storage/readRecords';

import { INITIAL_STATE, type SessionRecord, type TrackingSessionState } from './session';
import type { FinishedLine } from './Track';

/** Like the journal, it outlasts a sign-out. The name is from when it held only what the server had refused. */
const KEY = 'refused-tracks';

/**
 * A recording that waits for its owner to come back to it: somebody else has signed in meanwhile, or it was let go
 * when the journal had its route, which the server then refused.
 */
interface KeptTrack extends FinishedLine {
  uuid: string;
  owner?: string;
  /** Of a refused route, all but the trip is unknown. */
  session?: Partial<SessionRecord>;
}

export const keptTracks = () =>
  readRecords<KeptTrack>(
    Storage.getItem(KEY),
    ({ uuid, geom, startTime, endTime }) =>
      !!uuid && geom.coordinates.length > 1 && !Number.isNaN(Date.parse(startTime) + Date.parse(endTime)),
  ).records;

const others = (uuid: string | null) => keptTracks().filter((track) => track.uuid !== uuid);

/** Whether there was room for it. */
export const keepTrack = (track: KeptTrack) => {
  try {
    Storage.setItemOrThrow(KEY, JSON.stringify([...others(track.uuid), track]));
    return true;
  } catch {
    return false;
  }
};

export const forgetTrack = (uuid: string | null) => {
  const rest = others(uuid);
  if (rest.length) Storage.setItem(KEY, JSON.stringify(rest));
  else Storage.removeItem(KEY);
};

/** The trip that a route was handed over to. Its write waits for that of the route. */
const tripOf = (routeUuid: unknown) =>
  Object.values(currentJournal())
    .map((operation) => writeOf(operation).variables)
    .find(({ routeUuids }) => Array.isArray(routeUuids) && routeUuids.includes(routeUuid))?.uuid;

/** Of a waiting or refused write; nothing if that was no recording. */
export const writtenTrackOf = (operation: PersistedOperation) => {
  const { variables } = writeOf(operation);
  if (operation.name !== 'CreateRoute' || variables.routeSource !== 'TRACKED') return undefined;
  return {
    ...variables,
    owner: operation.owner,
    session: { tripUuid: tripOf(variables.uuid) },
  } as KeptTrack;
};

/** Whether the journal has its route: that is as good as saved, and comes back if the server refuses it. */
export const isJournalled = (routeUuid: string | null) =>
  Object.values(currentJournal()).some((operation) => writtenTrackOf(operation)?.uuid === routeUuid);

/** Of a recording; nothing if it has no line yet. */
export const trackOf = ({ routeLine, ...session }: TrackingSessionState): KeptTrack | undefined =>
  routeLine && session.routeUuid && session.owner
    ? {
        uuid: session.routeUuid,
        owner: session.owner,
        geom: routeLine.geometry,
        startTime: routeLine.properties.startTime,
        endTime: routeLine.properties.endTime,
        speed: session.stats.averageSpeedMph,
        session,
      }
    : undefined;

/** Paused where it ended. */
export const sessionOf = ({ uuid, owner, startTime, endTime, session }: KeptTrack): TrackingSessionState => ({
  ...INITIAL_STATE,
  startedAt: startTime,
  pausedAt: endTime,
  ...session,
  state: 'PAUSED',
  routeUuid: uuid,
  owner: owner ?? null,
});
