import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import { createContext, type PropsWithChildren, useEffect, useState } from 'react';
import { createStore, type StoreApi } from 'zustand/vanilla';

interface CastwiseState {
  userId?: string;
  locationPermissionGranted: boolean;
  lastError?: Error;
}

export const CastwiseContext = createContext<StoreApi<CastwiseState> | undefined>(undefined);

/** What the assistant keeps between visits, read by `useCastwise`. The conversations are in the cache. */
export const CastwiseProvider = ({ children }: PropsWithChildren) => {
  const [store] = useState(() => createStore<CastwiseState>(() => ({ locationPermissionGranted: false })));
  useEffect(() => forgetOnSignOut(() => store.setState(store.getInitialState(), true)), [store]);
  return <CastwiseContext value={store}>{children}</CastwiseContext>;
};
