import { DoubleTapCover } from '@libs/platform/dialogs/DoubleTapCover';
import { createObservable } from '@libs/platform/observable';
import { reach } from '@libs/ui/reach';
import { type PropsWithChildren, useEffect, useState, useSyncExternalStore } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { useSheetHandle } from './useSheetHandle';

/** Each sheet has a higher number than those that were open before. */
let latest = 0;
/** The numbers of open sheets with a backdrop. */
const modal = createObservable<readonly number[]>([]);

/** How many sheets lie over the tab bar. */
const overTabs = createObservable(0);

const useIsBehind = (number: number) =>
  useSyncExternalStore(modal.listen, modal.get).some((other) => other > number);

interface Props extends PropsWithChildren {
  hasBackdrop?: boolean;
  coversTabs?: boolean;
  /** From then on what lies behind it can be reached. */
  isLeaving: ReturnType<typeof useSheetHandle>['isLeaving'];
  style?: StyleProp<ViewStyle>;
}

/** Around a sheet's content, which is there only while it is open: keys and screen readers stay before a backdrop. */
export const SheetReach = ({
  hasBackdrop = false,
  coversTabs = false,
  isLeaving,
  style,
  children,
}: Props) => {
  const [number] = useState(() => ++latest);
  const isThere = !useSyncExternalStore(isLeaving.listen, isLeaving.get);
  const isModal = isThere && hasBackdrop;
  useEffect(() => {
    if (!isModal) return undefined;
    modal.set([...modal.get(), number]);
    return () => modal.set(modal.get().filter((other) => other !== number));
  }, [isModal, number]);
  const isOverTabs = isThere && coversTabs;
  useEffect(() => {
    if (!isOverTabs) return undefined;
    overTabs.set(overTabs.get() + 1);
    return () => overTabs.set(overTabs.get() - 1);
  }, [isOverTabs]);
  return (
    <View {...reach(!useIsBehind(number))} style={style}>
      {children}
      {hasBackdrop && <DoubleTapCover />}
    </View>
  );
};

/** The same for all screens. */
export const BehindSheets = ({ children }: PropsWithChildren) => (
  <View {...reach(!useIsBehind(0))} style={{ flex: 1 }}>
    {children}
  </View>
);

/** The same for the tab bar, over which sheets lie on a phone. */
export const TabsBelowSheets = ({ children }: PropsWithChildren) => (
  <View {...reach(useSyncExternalStore(overTabs.listen, overTabs.get) === 0)}>{children}</View>
);
