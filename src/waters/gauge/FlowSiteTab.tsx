import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useSimpleTabScroll } from '@libs/ui/sheets/SimpleTabScrollProvider';
import type { Feature, Point } from 'geojson';
import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface FlowSiteTabProps {
  tabKey: string;
  flowSite: Feature<Point>;
}

/** The scrolling content of a gauge's tab: sections, one below the other. */
export const FlowSiteTab = ({ tabKey, children }: { tabKey: string; children: ReactNode }) => {
  const { scrollRef, scrollViewProps } = useSimpleTabScroll(tabKey);
  return (
    <BottomSheetScrollView ref={scrollRef as never} {...scrollViewProps}>
      <View className="gap-6 pt-4 pb-8">{children}</View>
    </BottomSheetScrollView>
  );
};
