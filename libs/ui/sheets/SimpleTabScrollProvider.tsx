import { createContext, type ReactNode, useCallback, useContext, useMemo } from 'react';

import { type ScrollHandle, type ScrollViewRegistry, useScrollViewRegistry } from './useScrollViewRegistry';

const Context = createContext<ScrollViewRegistry | undefined>(undefined);

/** Knows the tabs' scroll views of a drawer whose header stays as it is. */
export const SimpleTabScrollProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useScrollViewRegistry()}>{children}</Context>
);

export const useSimpleTabScrollContext = () => {
  const registry = useContext(Context);
  if (!registry) throw new Error('useSimpleTabScrollContext must be used within SimpleTabScrollProvider');
  return registry;
};

interface Options {
  paddingHorizontal?: number;
}

/** Give the tab's scroll view the `scrollRef` and the `scrollViewProps`. */
export const useSimpleTabScroll = (key: string, options?: Options) => {
  const paddingHorizontal = options?.paddingHorizontal ?? 16;
  const { registerScrollView } = useSimpleTabScrollContext();
  const scrollRef = useCallback(
    (view: ScrollHandle | null) => registerScrollView(key, view),
    [key, registerScrollView],
  );
  const scrollViewProps = useMemo(
    () => ({ showsVerticalScrollIndicator: false, contentContainerStyle: { paddingHorizontal } }),
    [paddingHorizontal],
  );
  return { scrollRef, scrollViewProps };
};
