import { useEffect, useState } from 'react';

/** Longer than a press takes. */
const GRACE_MS = 700;

/**
 * The text of an error, also for a moment after it has gone. A press on "Save" ends the typing and so corrects the last
 * error: if its line went at once, the button would move from under the finger, and the press would do nothing.
 */
export const useLingering = (error: string | undefined) => {
  const [shown, setShown] = useState(error);
  if (error && error !== shown) setShown(error);
  useEffect(() => {
    if (error) return undefined;
    const timer = setTimeout(() => setShown(undefined), GRACE_MS);
    return () => clearTimeout(timer);
  }, [error]);
  return error || shown;
};
