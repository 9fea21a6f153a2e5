import { IonIcon, type IonIconName } from '@libs/ui/icons';
import { useContext } from 'react';
import { Pressable, View } from 'react-native';

import { type ShareEntity, ShareEntityContext, ShareTipContext } from './ShareEntityContext';

interface RoundButtonProps {
  icon: IonIconName;
  size: number;
  label: string;
  onPress?: () => void;
}

export const RoundButton = ({ icon, size, label, onPress }: RoundButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={8}
    onPress={onPress}
    className="size-8 items-center justify-center rounded-full bg-background-neutral-03 active:opacity-50"
  >
    <IonIcon name={icon} size={size} className="text-icon-neutral-02" />
  </Pressable>
);

interface Props {
  shareEntity?: ShareEntity;
  onClose?: () => void;
  showClose?: boolean;
}

/** The round buttons at the right of a drawer's header. */
export const HeaderActions = ({ shareEntity, onClose, showClose = false }: Props) => {
  const share = useContext(ShareEntityContext);
  const withTip = useContext(ShareTipContext);
  return (
    <View className="flex-row items-center gap-2">
      {shareEntity &&
        share &&
        withTip(
          <RoundButton icon="share-outline" size={18} label="Share" onPress={() => share(shareEntity)} />,
        )}
      {showClose && <RoundButton icon="close" size={20} label="Close Drawer" onPress={onClose} />}
    </View>
  );
};
