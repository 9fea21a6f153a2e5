import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useCollapsibleScroll } from './CollapsibleScrollProvider';
import { TAB_CONTENT_TOP_OFFSET } from './drawerLayout';
import { useCollapsibleScrollHandler } from './useCollapsibleTabScroll';

interface Props {
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The scrolling content of a tab under a header of the usual height. No drawer uses it: the pages of their tabs are
 * `TabPage`.
 */
export const CollapsibleTabContent = ({ contentContainerStyle, children }: Props) => {
  const onScroll = useCollapsibleScrollHandler(useCollapsibleScroll().scrollY);
  const backgroundColor = useThemeColors()['background-neutral-01'];
  return (
    <BottomSheetScrollView
      onScroll={onScroll}
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor }}
      contentContainerStyle={[
        { paddingTop: TAB_CONTENT_TOP_OFFSET, paddingHorizontal: 16 },
        contentContainerStyle,
      ]}
    >
      {children}
    </BottomSheetScrollView>
  );
};
