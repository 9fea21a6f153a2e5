import { timeSince } from '@libs/platform/pause';
import { useEffect, useRef, useState } from 'react';

/** A placeholder that shows shorter than this only flickers. */
const SHORTEST_MS = 1000;

/** Whether a placeholder shows: while something loads, and for the rest of a second after that. */
export const useHeldLoading = (isLoading = false) => {
  const [isHeld, setHeld] = useState(isLoading);
  if (isLoading && !isHeld) setHeld(true);
  const shownAt = useRef<number>(undefined);
  useEffect(() => {
    if (isLoading) {
      shownAt.current ??= Date.now();
      return undefined;
    }
    if (shownAt.current === undefined) return undefined;
    const release = () => {
      shownAt.current = undefined;
      setHeld(false);
    };
    const timer = setTimeout(release, SHORTEST_MS - timeSince(shownAt.current));
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isHeld;
};
