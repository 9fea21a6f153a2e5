import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CollapsibleTabBar } from '../CollapsibleTabBar';
import { DrawerHandle } from '../DrawerHandle';
import { DrawerHeader } from '../DrawerHeader';
import { getScrollBottomPadding, overFooter } from '../PlainDrawer';
import {
  SimpleTabScrollProvider,
  useSimpleTabScroll,
  useSimpleTabScrollContext,
} from '../SimpleTabScrollProvider';
import { useDrawerTabPress } from '../useDrawerTabPress';

interface SimpleTab {
  key: string;
  title: string;
  /** Sections, one below the other. As a function it gets the way to the other tabs. */
  content: ReactNode | ((openTab: (key: string) => void) => ReactNode);
}

interface Props extends ComponentProps<typeof DrawerHeader> {
  /** Between the title and the tabs. */
  subHeader?: ReactNode;
  tabs: readonly SimpleTab[];
  /** Also for a press on the active tab. */
  onTabChange?: (key: string) => void;
  hasFooter?: boolean;
}

const Page = ({
  tabKey,
  hasFooter,
  children,
}: {
  tabKey: string;
  hasFooter?: boolean;
  children: ReactNode;
}) => {
  const { scrollRef, scrollViewProps } = useSimpleTabScroll(tabKey);
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetScrollView
      ref={scrollRef as never}
      {...scrollViewProps}
      style={hasFooter && overFooter(bottom)}
    >
      <View
        className="gap-6 pt-4"
        style={{ paddingBottom: hasFooter ? getScrollBottomPadding(bottom) : bottom + 32 }}
      >
        {children}
      </View>
    </BottomSheetScrollView>
  );
};

const Body = ({ subHeader, tabs, onTabChange, hasFooter, ...header }: Props) => {
  const { activeIndex, handleIndexChange } = useDrawerTabPress({
    routes: tabs,
    scrollTabToPosition: useSimpleTabScrollContext().scrollTabToPosition,
    onTabChange: (_index, key) => onTabChange?.(key),
  });
  const openTab = (key: string) => handleIndexChange(tabs.findIndex((tab) => tab.key === key));
  const tab = tabs[activeIndex];
  return (
    <View className="flex-1">
      <DrawerHandle />
      <DrawerHeader {...header} />
      {subHeader}
      <CollapsibleTabBar routes={tabs} activeIndex={activeIndex} onTabPress={handleIndexChange} />
      {tab && (
        <Page key={tab.key} tabKey={tab.key} hasFooter={hasFooter}>
          {typeof tab.content === 'function' ? tab.content(openTab) : tab.content}
        </Page>
      )}
    </View>
  );
};

/** A drawer with tabs under a header that stays as it is. `TabbedDrawer` has one that shrinks. */
export const SimpleTabbedDrawer = (props: Props) => (
  <SimpleTabScrollProvider>
    <Body {...props} />
  </SimpleTabScrollProvider>
);
