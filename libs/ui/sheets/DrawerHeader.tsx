import type { ReactNode } from 'react';
import { View } from 'react-native';

import { HeaderActions } from './HeaderActions';
import type { ShareEntity } from './ShareEntityContext';
import { SheetDragArea } from './SheetDragArea';
import { SheetTitle } from './SheetTitle';

interface Props {
  title: string;
  onClose: () => void;
  shareEntity?: ShareEntity;
  /** An aid for development, before the buttons. */
  devAction?: ReactNode;
}

export const DrawerHeader = ({ title, onClose, shareEntity, devAction }: Props) => (
  <SheetDragArea className="flex-row items-start justify-between gap-2 px-4 pb-3">
    <SheetTitle numberOfLines={2} className="flex-1 font-primary-600 text-lg text-text-neutral-01">
      {title}
    </SheetTitle>
    <View className="shrink-0 flex-row items-center gap-1">
      {devAction}
      <HeaderActions shareEntity={shareEntity} onClose={onClose} showClose />
    </View>
  </SheetDragArea>
);
