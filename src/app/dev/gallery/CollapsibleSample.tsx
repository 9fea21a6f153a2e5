import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import {
  AnimatedCollapsibleHeader,
  CollapsibleScrollProvider,
  CollapsibleTabBar,
  CollapsibleTabView,
  DrawerHandle,
  DrawerHeader,
  StickyTabBar,
  useCollapsibleScroll,
  useCollapsibleTabScroll,
  useDrawerTabPress,
} from '@libs/ui/sheets/DrawerKit';
import type { SheetRef } from '@libs/ui/sheets/SheetHandle';
import { Text, View } from 'react-native';

export const sampleTabs = [
  { key: 'overview', title: 'Overview' },
  { key: 'conditions', title: 'Conditions' },
  { key: 'pointsOfInterest', title: 'Points of Interest' },
  { key: 'regulations', title: 'Permits & Regulations' },
];

const Tab = ({ tabKey, title }: { tabKey: string; title: string }) => {
  const { scrollRef, scrollViewProps } = useCollapsibleTabScroll(tabKey);
  return (
    <BottomSheetScrollView ref={scrollRef as never} {...scrollViewProps}>
      {Array.from({ length: 40 }, (_, line) => (
        <Text key={line} className="py-2 font-secondary-500 text-14 text-text-neutral-01">
          {`${title}, line ${line + 1}`}
        </Text>
      ))}
    </BottomSheetScrollView>
  );
};

const Layers = ({ drawerRef }: { drawerRef: SheetRef }) => {
  const { headerScrollDistance, isHeaderCollapsed, scrollTabToPosition } = useCollapsibleScroll();
  const { activeIndex, handleIndexChange } = useDrawerTabPress({
    routes: sampleTabs,
    scrollTabToPosition,
    getScrollY: () => (isHeaderCollapsed ? headerScrollDistance : 0),
    drawerRef,
  });
  return (
    <View className="flex-1 overflow-hidden">
      <View pointerEvents="box-none" className="absolute inset-x-0 top-0 z-2">
        <AnimatedCollapsibleHeader>
          <Text className="h-11 px-4 font-secondary-500 text-14 text-text-neutral-03">River, 183 miles</Text>
          <View className="mx-4 h-50 rounded-xl bg-background-accent-01" />
        </AnimatedCollapsibleHeader>
      </View>
      <View className="absolute inset-x-0 z-3" style={{ top: headerScrollDistance }}>
        <StickyTabBar>
          <CollapsibleTabBar routes={sampleTabs} activeIndex={activeIndex} onTabPress={handleIndexChange} />
        </StickyTabBar>
      </View>
      <CollapsibleTabView
        activeIndex={activeIndex}
        footerHeight={0}
        scenes={sampleTabs.map(({ key, title }) => ({ key, component: <Tab tabKey={key} title={title} /> }))}
      />
    </View>
  );
};

/** A drawer as those of waters and places are put together. */
export const CollapsibleSample = ({ drawerRef }: { drawerRef: SheetRef }) => (
  <CollapsibleScrollProvider>
    <DrawerHandle />
    <DrawerHeader title="Madison River" onClose={() => drawerRef.current?.close()} />
    <Layers drawerRef={drawerRef} />
  </CollapsibleScrollProvider>
);
