import { ConditionalWrapper } from '@libs/ui/ConditionalWrapper';
import { MaterialIcon } from '@libs/ui/icons';
import { PopupMenu } from '@libs/ui/modals/PopupMenu';
import { type ComponentProps, Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { QuickActionButton } from './QuickActionButton';

export interface QuickActionButtonProps extends ComponentProps<typeof QuickActionButton> {
  /** Wraps the tile. Like `component` and `loading` only for the first three: the menu has no tiles. */
  wrapper?: (tile: ReactNode) => ReactNode;
  /** Stands in place of the tile. */
  component?: ReactNode;
}

/** More don't fit beside each other. */
const TILES = 3;

/** What can be done with the shown feature: three tiles, and a menu with the rest. */
export const QuickActionButtonList = ({ data }: { data: readonly QuickActionButtonProps[] }) => {
  const overflow = data.slice(TILES);
  return (
    <View className="w-full flex-row items-center gap-2 px-4">
      {data.slice(0, TILES).map(({ component, wrapper, ...action }, index) => (
        <Fragment key={index}>
          {component ?? (
            <ConditionalWrapper condition={Boolean(wrapper)} wrapper={(tile) => wrapper?.(tile)}>
              <QuickActionButton {...action} />
            </ConditionalWrapper>
          )}
        </Fragment>
      ))}
      {overflow.length > 0 && (
        <PopupMenu
          className="flex-1"
          items={overflow}
          renderAnchor={(open) => (
            <QuickActionButton
              label="More"
              icon={<MaterialIcon name="more-horiz" size={20} />}
              accessibilityLabel="Tap to view more actions."
              onPress={open}
            />
          )}
        />
      )}
    </View>
  );
};
