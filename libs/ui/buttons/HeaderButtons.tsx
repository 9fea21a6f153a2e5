import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useNavigation } from '@react-navigation/native';
import { Pressable, Text, View } from 'react-native';

interface IconProps {
  onPress: () => void;
  iconClassName?: string;
}

export const NavigationBack = ({ onPress, iconClassName = 'text-icon-neutral-02' }: IconProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Go back."
    hitSlop={10}
    onPress={onPress}
    className="p-2 active:opacity-50"
  >
    <View className="size-8 items-center justify-center rounded-full">
      <MaterialCommunityIcon name="chevron-left" size={32} className={iconClassName} />
    </View>
  </Pressable>
);

export const NavigationClose = ({ onPress, iconClassName = 'text-icon-neutral-02' }: IconProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Close"
    hitSlop={10}
    onPress={onPress}
    className="p-2 active:opacity-50"
  >
    <View className="size-8 items-center justify-center rounded-full bg-background-neutral-02">
      <MaterialCommunityIcon name="close" size={18} className={iconClassName} />
    </View>
  </Pressable>
);

interface TextProps {
  text: string;
  onPress: () => void;
}

export const NavigationText = ({ text, onPress }: TextProps) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={10}
    onPress={onPress}
    className="rounded-lg p-2 active:opacity-50"
  >
    <Text className="font-primary-700 text-sm text-text-accent-02">{text}</Text>
  </Pressable>
);

/** Leaves its screen, unless it is told what to do. */
export const CancelHeader = ({ onPress }: { onPress?: () => void }) => {
  const navigation = useNavigation();
  return <NavigationText text="Cancel" onPress={onPress ?? (() => navigation.goBack())} />;
};
