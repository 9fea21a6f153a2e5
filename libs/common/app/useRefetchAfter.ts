import { acceptedWrites } from '@libs/data-access/client/acceptedWrites';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Writes that have waited go out one after the other: the list is asked for once, behind them. */
const PAUSE_MS = 500;

/**
 * For an open list that only the server can put together: it shows what it has, and is asked for anew once the
 * server has taken one of these writes and somebody sees the list. `writes` are operations' names, in a constant.
 */
export const useRefetchAfter = (writes: readonly string[], refetch: () => Promise<unknown>) => {
  const isSeen = useIsFocused();
  const [taken, setTaken] = useState(0);
  useEffect(
    () => acceptedWrites.listen((name) => writes.includes(name) && setTaken((count) => count + 1)),
    [writes],
  );
  useEffect(() => {
    if (!taken || !isSeen) return undefined;
    const timer = setTimeout(() => {
      setTaken(0);
      refetch().catch(() => undefined); // the query's `error` tells of it
    }, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [taken, isSeen, refetch]);
};
