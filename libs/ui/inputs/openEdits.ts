import { useEffect, useLayoutEffect, useRef } from 'react';

const fields = new Set<() => void>();

/**
 * Some fields report their value only when they are left, and on a phone neither a press on "Save" nor closing
 * the screen leaves them. What saves a form calls this first, as soon as the finger is down.
 */
export const commitOpenEdits = () => fields.forEach((commit) => commit());

/** Has a field report its value when the form is saved or the field goes away. */
export const useCommitOnSave = (commit: () => void) => {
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
