import { useApolloClient } from '@apollo/client/react';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';

import { createLookUp, type LookUpInputs } from './createLookUp';
import { fetchConditionsAtPoint } from './fetchConditionsAtPoint';
import type { FoundConditions } from './JournalConditions';

/**
 * The closest water, the weather and the flow at a trip's place and time. Without a signal it waits for one. Unless
 * `isCurrent`, none is looked up or handed over: the server may know of values that the phone doesn't.
 */
export const useJournalConditions = (
  inputs: LookUpInputs,
  onFound: (found: FoundConditions, about: string) => void,
  isCurrent = true,
) => {
  const client = useApolloClient();
  const [lookUp] = useState(() => createLookUp((...question) => fetchConditionsAtPoint(client, ...question)));
  const handedOver = useRef<FoundConditions>(null);
  useLayoutEffect(() => {
    if (!isCurrent) return;
    // What was found for an earlier place or time, and has waited until now, no longer counts.
    if (lookUp.isNew(inputs)) handedOver.current = lookUp.state.getState().conditions;
    lookUp.consider(inputs);
  });
  const handOver = useEffectEvent(() => {
    const { conditions: found, about } = lookUp.state.getState();
    if (!isCurrent || !found || found === handedOver.current) return;
    handedOver.current = found;
    onFound(found, about);
  });
  useEffect(() => {
    if (isCurrent) handOver();
  }, [isCurrent]);
  useEffect(() => {
    const unsubscribe = lookUp.state.subscribe(() => handOver());
    return () => {
      unsubscribe();
      lookUp.stop();
    };
  }, [lookUp]);
  const { conditions, isLoading, error } = useStore(lookUp.state);
  const isOnline = useIsOnline();
  return {
    conditions,
    /** Also while it waits for a signal. */
    isPending: isLoading,
    /** It has yet to begin, once the trip is current. */
    isDue: !isCurrent && lookUp.isNew(inputs),
    isLoading: isLoading && isOnline,
    error,
    autoPopulated: {
      weather: conditions?.weatherPhrase ?? null,
      airTemp: conditions?.airTemp ?? null,
      flowRate: conditions?.flowAmount ?? null,
    },
    refresh: lookUp.refresh,
    /** For effects: a look-up that has just begun shows in `isLoading` only at the next drawing. */
    isRunning: () => isOnline && lookUp.state.getState().isLoading,
  };
};

export type ConditionsLookUp = ReturnType<typeof useJournalConditions>;
