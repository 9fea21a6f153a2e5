import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';

const none = new Map<string, never>();

/**
 * Looks all keys up at once, and gives the results as they come, by key. `lookUp` never fails. Results for other
 * keys than the latest are dropped, so `keys` must not be made anew with each drawing.
 */
export const useLookUps = <Found>(
  keys: readonly string[],
  lookUp: (client: ApolloClient, key: string) => Promise<Found>,
): ReadonlyMap<string, Found> => {
  const client = useApolloClient();
  const [held, setHeld] = useState<{ keys: readonly string[]; found: Map<string, Found> }>();
  useEffect(() => {
    let isLatest = true;
    const found = new Map<string, Found>();
    const take = async (key: string) => {
      found.set(key, await lookUp(client, key));
      if (isLatest) setHeld({ keys, found: new Map(found) });
    };
    for (const key of new Set(keys)) void take(key);
    return () => void (isLatest = false);
  }, [client, keys, lookUp]);
  return held?.keys === keys ? held.found : none;
};
