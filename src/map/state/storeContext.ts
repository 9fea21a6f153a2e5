import { createContext, useContext } from 'react';
import { type StoreApi, useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

const everything = (state: unknown) => state;

/** What a provider hands its store down with, and how components read it. */
export const storeContext = <State>(missing: string) => {
  const Context = createContext<StoreApi<State> | null>(null);

  const useStoreApi = () => {
    const store = useContext(Context);
    if (!store) throw new Error(missing);
    return store;
  };

  function useSelected(): State;
  function useSelected<Selected>(selector: (state: State) => Selected): Selected;
  function useSelected(selector: (state: State) => unknown = everything) {
    return useStore(useStoreApi(), useShallow(selector));
  }

  return { Context, useStoreApi, useSelected };
};
