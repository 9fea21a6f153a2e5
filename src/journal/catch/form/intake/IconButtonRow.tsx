import type { IonIconName } from '@libs/ui/icons';
import { cn, IonIcon } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

interface Props {
  text?: string;
  iconName?: IonIconName;
  /** In place of the glyph. */
  icon?: ReactNode;
  /** Classes, as `iconColor`. */
  iconBgColor?: string;
  iconColor?: string;
  showChevron?: boolean;
  onPress?: () => void;
}

export const IconButtonRow = ({
  text = 'Take Picture',
  iconName = 'camera-outline',
  icon,
  iconBgColor = 'bg-background-accent-01',
  iconColor = 'text-icon-accent-on-accent-01',
  showChevron = true,
  onPress,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    className="flex-row items-center gap-4 rounded-xl bg-background-neutral-02 p-3 active:opacity-70"
  >
    <View className={cn('size-14 items-center justify-center rounded-lg', iconBgColor)}>
      {icon ?? <IonIcon name={iconName} size={30} className={iconColor} />}
    </View>
    <Text className="flex-1 font-primary-600 text-md text-text-brand-01">{text}</Text>
    {showChevron && <IonIcon name="chevron-forward" size={20} className="text-text-brand-01" />}
  </Pressable>
);
