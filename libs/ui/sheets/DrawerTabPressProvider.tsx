import { createContext, type ReactNode, useContext, useMemo } from 'react';

import type { SheetRef } from './SheetHandle';

interface DrawerTabPress {
  snapToIndex?: (index: number) => void;
  drawerRef?: SheetRef;
}

const Context = createContext<DrawerTabPress | undefined>(undefined);

/** Tells the drawers inside how the sheet that they are drawn in is raised. */
export const DrawerTabPressProvider = ({
  snapToIndex,
  drawerRef,
  children,
}: DrawerTabPress & { children: ReactNode }) => {
  const value = useMemo(() => ({ snapToIndex, drawerRef }), [snapToIndex, drawerRef]);
  return <Context value={value}>{children}</Context>;
};

/** Nothing outside a provider. */
export const useDrawerTabPressContext = () => useContext(Context);
