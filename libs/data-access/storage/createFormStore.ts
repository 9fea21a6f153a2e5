import { randomId } from '@libs/platform/randomId';
import { create } from 'zustand';

import { forgetOnSignOut } from './forget';

interface Opened {
  /** What the form was filled for: it stays the same for as long as the user works on that. */
  opening?: object;
  /** For the record, if it is new: also when the sheet goes and comes back between two attempts to save it. */
  uuid?: string;
}

/**
 * What a form holds outlives its sheet, which goes when the user looks at another tab or opens something else. The
 * same `opening` again finds what was typed, also when another form of the kind was open meanwhile.
 */
export const createFormStore = <Values extends object>(initial: Values) => {
  const store = create<Values & Opened>(() => initial);
  let others = new WeakMap<object, Values & Opened>();

  /** True if the form was filled anew. */
  const open = (opening: object, fill: () => Values) => {
    const now = store.getState();
    if (now.opening === opening) return false;
    if (now.opening) others.set(now.opening, now);
    const kept = others.get(opening);
    store.setState(kept ?? { ...fill(), opening, uuid: randomId() }, true);
    return !kept;
  };
  forgetOnSignOut(() => {
    others = new WeakMap();
    store.setState(store.getInitialState(), true);
  });
  return [store, open] as const;
};
