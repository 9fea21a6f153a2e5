import { type PersistedOperation, writeOf } from '@libs/data-access/client/journal';
import { Storage } from '@libs/data-access/storage/storage';
import { readRecords } from '@libs/platform/storage/readRecords';

import { INITIAL_STATE, type TrackingSessionState } from './session';
import type { FinishedLine } from './Track';

/** Like the journal, it outlasts a sign-out: each one waits for its owner. */
const KEY = 'refused-tracks';

/** A recording that was let go when the journal had its route, which the server then refused. */
interface RefusedTrack extends FinishedLine {
  uuid: string;
  owner?: string;
}

export const refusedTracks = () =>
  readRecords<RefusedTrack>(
    Storage.getItem(KEY),
    ({ uuid, geom, startTime, endTime }) =>
      !!uuid && geom.coordinates.length > 1 && !Number.isNaN(Date.parse(startTime) + Date.parse(endTime)),
  ).records;

const others = (uuid: string | null) => refusedTracks().filter((track) => track.uuid !== uuid);

export const keepRefusedTrack = (track: RefusedTrack) =>
  Storage.setItem(KEY, JSON.stringify([...others(track.uuid), track]));

export const forgetRefusedTrack = (uuid: string | null) => {
  const rest = others(uuid);
  if (rest.length) Storage.setItem(KEY, JSON.stringify(rest));
  else Storage.removeItem(KEY);
};

/** Nothing for any other write. */
export const trackOf = (operation: PersistedOperation) => {
  const { variables } = writeOf(operation);
  if (operation.name !== 'CreateRoute' || variables.routeSource !== 'TRACKED') return undefined;
  return { ...variables, owner: operation.owner } as RefusedTrack;
};

/** Paused where it ended. How long its pauses were is no longer known. */
export const sessionOf = ({ uuid, owner, startTime, endTime }: RefusedTrack): TrackingSessionState => ({
  ...INITIAL_STATE,
  state: 'PAUSED',
  startedAt: startTime,
  pausedAt: endTime,
  routeUuid: uuid,
  owner: owner ?? null,
});
