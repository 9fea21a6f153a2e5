import { INITIAL_STATS, type TrackingStats, type TrackLine } from './Track';

export const TrackingState = {
  IDLE: 'IDLE',
  RECORDING: 'RECORDING',
  PAUSED: 'PAUSED',
  SAVING: 'SAVING',
} as const;
export type TrackingState = keyof typeof TrackingState;

export interface TrackingSessionState {
  state: TrackingState;
  routeLine: TrackLine | null;
  stats: TrackingStats;
  /** ISO 8601, as `pausedAt`. */
  startedAt: string | null;
  pausedAt: string | null;
  /** Of the pauses that are over. */
  totalPauseDurationMs: number;
  /** Of the route to be. The same for every attempt to save it, so that the server keeps it once. */
  routeUuid: string | null;
  /** The uuid of the user who records. */
  owner: string | null;
  /** The trip that it is recorded for. */
  tripUuid?: string;
}

/** What is stored of it. */
export type SessionRecord = Omit<TrackingSessionState, 'routeLine'>;

export const INITIAL_STATE: TrackingSessionState = {
  state: 'IDLE',
  routeLine: null,
  stats: INITIAL_STATS,
  startedAt: null,
  pausedAt: null,
  totalPauseDurationMs: 0,
  routeUuid: null,
  owner: null,
};

export type TrackingEvent =
  | ({ type: 'start'; now: number } & Pick<TrackingSessionState, 'routeUuid' | 'owner' | 'tripUuid'>)
  | { type: 'restore'; session: TrackingSessionState }
  | ({ type: 'measure' } & Pick<TrackingSessionState, 'routeLine' | 'stats'>)
  | { type: 'pause' | 'resume'; now: number }
  /** `stall`: the phone wouldn't go on with a restored recording. `end`: saved or discarded. */
  | { type: 'stall' | 'beginSave' | 'cancelSave' | 'end' };

const allowedIn: Record<TrackingEvent['type'], TrackingState[]> = {
  start: ['IDLE'],
  restore: ['IDLE'],
  measure: ['RECORDING', 'PAUSED'],
  pause: ['RECORDING'],
  stall: ['RECORDING'],
  resume: ['PAUSED'],
  beginSave: ['PAUSED'],
  cancelSave: ['SAVING'],
  end: ['RECORDING', 'PAUSED', 'SAVING'],
};

type Times = Pick<TrackingSessionState, 'startedAt' | 'pausedAt' | 'totalPauseDurationMs'>;

export const pauseLength = ({ pausedAt }: Times, now: number) => (pausedAt ? now - Date.parse(pausedAt) : 0);

/** Milliseconds recorded, without the pauses. */
export const elapsedTime = (times: Times, now: number) =>
  times.startedAt
    ? Math.max(0, now - Date.parse(times.startedAt) - times.totalPauseDurationMs - pauseLength(times, now))
    : 0;

/** All rules of a recording. An event that comes at the wrong time gives back the very same session. */
export const reduceSession = (session: TrackingSessionState, event: TrackingEvent): TrackingSessionState => {
  if (!allowedIn[event.type].includes(session.state)) return session;
  switch (event.type) {
    case 'start': {
      const { now, routeUuid, owner, tripUuid } = event;
      return {
        ...INITIAL_STATE,
        state: 'RECORDING',
        startedAt: new Date(now).toISOString(),
        routeUuid,
        owner,
        tripUuid,
      };
    }
    case 'restore':
      // The journal doesn't have it, and nobody knows whether it arrived. The user saves again, under the same uuid.
      return event.session.state === 'SAVING' ? { ...event.session, state: 'PAUSED' } : event.session;
    case 'measure':
      return { ...session, routeLine: event.routeLine, stats: event.stats };
    case 'pause':
      return { ...session, state: 'PAUSED', pausedAt: new Date(event.now).toISOString() };
    case 'resume':
      return {
        ...session,
        state: 'RECORDING',
        pausedAt: null,
        totalPauseDurationMs: session.totalPauseDurationMs + pauseLength(session, event.now),
      };
    case 'beginSave':
      return { ...session, state: 'SAVING' };
    case 'stall':
    case 'cancelSave':
      return { ...session, state: 'PAUSED' };
    case 'end':
      return INITIAL_STATE;
  }
};
