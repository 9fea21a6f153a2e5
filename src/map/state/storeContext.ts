import { createContext, useContext } from 'react';
import { type StoreApi, useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

const everything = (state: unknown) => state;

/**
 * What a provider hands its store down with, and how components read it. Without a provider they get the given store,
 * or fail with the given message.
 */
export const storeContext = <State>(without: StoreApi<State> | string) => {
  const Context = createContext(typeof without === 'string' ? null : without);

  const useStoreApi = () => {
    const store = useContext(Context);
    if (!store) throw new Error(String(without));
    return store;
  };

  function useSelected(): State;
  function useSelected<Selected>(selector: (state: State) => Selected): Selected;
  function useSelected(selector: (state: State) => unknown = everything) {
    return useStore(useStoreApi(), useShallow(selector));
  }

  return { Context, useStoreApi, useSelected };
};
