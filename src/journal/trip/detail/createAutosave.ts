import { createStore } from 'zustand';

import { getChangedFields, type JournalFormState } from './formState';

type TripChange = Partial<JournalFormState> & { routeUuids?: string[] };

/**
 * Holds a trip's edits, and sends what differs from what was sent last. What `send` fails with goes out again at
 * the next `flush`.
 */
export const createAutosave = (opened: JournalFormState, send: (change: TripChange) => Promise<unknown>) => {
  const state = createStore(() => opened);
  /** What the server is taken to hold. A field that is missing here counts as changed. */
  const saved: Partial<JournalFormState> = { ...opened };
  /** The route is no field of the state, so its link is remembered here. */
  let link: { routeUuids: string[]; hasFailed: boolean } | undefined;
  let isDiscarded = false;

  /** Completes with whether the server has it. */
  const save = async (change: TripChange) => {
    const { routeUuids, ...fields } = change;
    const ownLink = routeUuids && { routeUuids, hasFailed: false };
    link = ownLink ?? link;
    Object.assign(saved, fields);
    try {
      await send(change);
      return true;
    } catch {
      for (const field of Object.keys(fields)) delete saved[field as keyof JournalFormState];
      if (ownLink) ownLink.hasFailed = true;
      return false;
    }
  };

  return {
    state,
    updateField: (fields: Partial<JournalFormState>) => state.setState(fields),
    flush: () => {
      const change: TripChange = getChangedFields(state.getState(), saved);
      if (link?.hasFailed) change.routeUuids = link.routeUuids;
      if (!isDiscarded && Object.keys(change).length) void save(change);
    },
    /** Only these: other edits go on waiting. */
    flushImmediate: (change: TripChange) => {
      const { routeUuids: _link, ...fields } = change;
      state.setState(fields);
      return save(change);
    },
    /** The trip is deleted. */
    discard: () => {
      isDiscarded = true;
    },
  };
};
