import { tellOfLoss } from '@libs/data-access/client/losses';
import { createStore } from 'zustand/vanilla';

import {
  INITIAL_STATE,
  reduceSession,
  type SessionRecord,
  type TrackingEvent,
  type TrackingSessionState,
} from './session';
import { readStoredSession, storeSession } from './storedSession';
import { Track, type TrackLocation } from './Track';
import { recordingNotices } from './trackingConfig';

/** What is being recorded: its session, which the phone keeps, and its track. */
export const createRecording = () => {
  const session = createStore(() => INITIAL_STATE);
  const now = session.getState;
  let track = new Track();
  /** Somebody else uses the phone, which has no room to keep this one for its owner in any other way. */
  let aside: TrackingSessionState | undefined;
  let isStored = true;
  let toldFor: string | null = null;

  /** Once for each route. The recording goes on: it can still be saved. */
  const tellOfFullPhone = ({ routeUuid, owner } = now()) => {
    if (routeUuid && routeUuid !== toldFor) tellOfLoss(recordingNotices.full, owner ?? undefined);
    toldFor = routeUuid;
  };
  const store = (next = aside ?? now()) => {
    try {
      storeSession(next);
      isStored = true;
    } catch {
      isStored = false;
      tellOfFullPhone(next);
    }
  };

  /** Once there was no room for it. */
  const storeAgain = () => isStored || store();

  /** Whether the rules allowed it. It is stored before anybody sees it. */
  const send = (event: TrackingEvent) => {
    const next = reduceSession(now(), event);
    if (next === now()) return false;
    if (event.type === 'start' || event.type === 'end') track = new Track();
    if (event.type !== 'measure') store(next);
    session.setState(next, true);
    return true;
  };

  return {
    session,
    now,
    send,
    /** The line and its length follow the track only here. */
    measure: () => send({ type: 'measure', ...track.read() }),
    /** For who adds a location later: by then another one may be recorded. */
    track: () => track,
    add: (location: TrackLocation) => {
      track.add(location);
      storeAgain();
    },
    storeAgain,
    /** What nobody sees now: from before a restart, or put aside. Its positions must stay. */
    held: (): SessionRecord | undefined =>
      now().state === 'IDLE' ? (aside ?? readStoredSession()) : undefined,
    putAside: () => {
      aside = now();
      track = new Track();
      session.setState(INITIAL_STATE, true);
    },
    restore: (record: SessionRecord, restored: Track) => {
      aside = undefined;
      track = restored;
      send({ type: 'restore', session: { ...record, ...track.read() } });
    },
    tellOfFullPhone: () => tellOfFullPhone(),
  };
};

export type Recording = ReturnType<typeof createRecording>;
