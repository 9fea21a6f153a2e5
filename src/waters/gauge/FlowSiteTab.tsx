import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useSimpleTabScroll } from '@libs/ui/sheets/SimpleTabScrollProvider';
import type { Feature, Point } from 'geojson';
import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface FlowSiteTabProps {
  tabKey: string;
  flowSite: Feature<Point>;
}

interface Props {
  tabKey: string;
  scrollEnabled?: boolean;
  children: ReactNode;
}

/** The scrolling content of a gauge's tab: sections, one below the other. */
export const FlowSiteTab = ({ tabKey, scrollEnabled, children }: Props) => {
  const { scrollRef, scrollViewProps } = useSimpleTabScroll(tabKey);
  return (
    <BottomSheetScrollView ref={scrollRef as never} {...scrollViewProps} scrollEnabled={scrollEnabled}>
      <View className="gap-6 pt-4 pb-8">{children}</View>
    </BottomSheetScrollView>
  );
};
