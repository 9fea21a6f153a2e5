import { cn } from '@libs/ui/cn';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { DrawerHandle } from './DrawerHandle';
import { HeaderActions } from './HeaderActions';
import { HeaderSubtitle } from './HeaderSubtitle';
import { SheetDragArea } from './SheetDragArea';
import { SheetTitle } from './SheetTitle';

interface Props extends ComponentProps<typeof HeaderActions>, ComponentProps<typeof HeaderSubtitle> {
  /** Without it there are no buttons either. */
  title?: ReactNode;
  icon?: ReactNode;
  /** Under the rows of the header. */
  children?: ReactNode;
}

/** The header of a drawer without tabs: handle, title with its buttons, and a line below. */
export const DefaultHeaderV2 = ({
  title,
  icon,
  shareEntity,
  onClose,
  showClose,
  children,
  ...subtitle
}: Props) => (
  <SheetDragArea>
    <DrawerHandle />
    {title && (
      <View
        className={cn(
          'flex-row items-start justify-between gap-2 px-4',
          subtitle.subTitle ? 'pb-1.5' : 'pb-4',
        )}
      >
        <View className="flex-1 flex-row items-center gap-2">
          {icon}
          {typeof title === 'string' ? (
            <SheetTitle
              numberOfLines={2}
              adjustsFontSizeToFit
              className="shrink font-primary-700 text-lg text-text-neutral-01"
            >
              {title}
            </SheetTitle>
          ) : (
            title
          )}
        </View>
        <HeaderActions shareEntity={shareEntity} onClose={onClose} showClose={showClose} />
      </View>
    )}
    {subtitle.subTitle && <HeaderSubtitle {...subtitle} />}
    {children}
  </SheetDragArea>
);
