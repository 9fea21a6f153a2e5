import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { HeaderActions } from './HeaderActions';
import type { ShareEntity } from './ShareEntityContext';
import { SheetDragArea } from './SheetDragArea';

interface Props {
  title: string;
  onClose: () => void;
  shareEntity?: ShareEntity;
  /** An aid for development, before the buttons. */
  devAction?: ReactNode;
}

export const DrawerHeader = ({ title, onClose, shareEntity, devAction }: Props) => (
  <SheetDragArea className="flex-row items-start justify-between gap-2 px-4 pb-3">
    <Text
      accessibilityRole="header"
      numberOfLines={2}
      className="flex-1 font-primary-600 text-lg text-text-neutral-01"
    >
      {title}
    </Text>
    <View className="shrink-0 flex-row items-center gap-1">
      {devAction}
      <HeaderActions shareEntity={shareEntity} onClose={onClose} showClose />
    </View>
  </SheetDragArea>
);
