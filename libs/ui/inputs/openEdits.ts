import { useEffect, useLayoutEffect, useRef } from 'react';
import { create } from 'zustand';

const fields = new Set<() => void>();

/**
 * Some fields report their value only when they are left, and on a phone neither a press on "Save" nor closing
 * the screen leaves them. What saves a form calls this first, as soon as the finger is down.
 */
export const commitOpenEdits = () => fields.forEach((commit) => commit());

/** How many fields hold what their forms don't know yet. */
export const useOpenEdits = create(() => ({ count: 0 }));

const count = (more: number) => useOpenEdits.setState((open) => ({ count: open.count + more }));

/** Has a field report its value when the form is saved or the field goes away. `isOpen`: there is something to report. */
export const useCommitOnSave = (commit: () => void, isOpen = false) => {
  useEffect(() => {
    if (!isOpen) return undefined;
    count(1);
    return () => count(-1);
  }, [isOpen]);
  const latest = useRef(commit);
  useLayoutEffect(() => {
    latest.current = commit;
  });
  useEffect(() => {
    const run = () => latest.current();
    fields.add(run);
    return () => {
      fields.delete(run);
      run();
    };
  }, []);
};
