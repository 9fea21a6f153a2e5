import { cn } from '@libs/ui/cn';
import { MaterialCommunityIcon, type MaterialCommunityIconName } from '@libs/ui/icons';
import { useNavigation } from '@react-navigation/native';
import { Pressable, Text, View } from 'react-native';

interface IconProps {
  onPress: () => void;
  iconClassName?: string;
}

interface HeaderIconProps extends IconProps {
  name: MaterialCommunityIconName;
  size: number;
  label: string;
  className?: string;
}

const HeaderIcon = ({
  name,
  size,
  label,
  className,
  onPress,
  iconClassName = 'text-icon-neutral-02',
}: HeaderIconProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={10}
    onPress={onPress}
    className="p-2 active:opacity-50"
  >
    <View className={cn('size-8 items-center justify-center rounded-full', className)}>
      <MaterialCommunityIcon name={name} size={size} className={iconClassName} />
    </View>
  </Pressable>
);

export const NavigationBack = (props: IconProps) => (
  <HeaderIcon {...props} name="chevron-left" size={32} label="Go back." />
);

export const NavigationClose = (props: IconProps) => (
  <HeaderIcon {...props} name="close" size={18} label="Close" className="bg-background-neutral-02" />
);

interface TextProps {
  text: string;
  accessibilityLabel?: string;
  onPress: () => void;
}

export const NavigationText = ({ text, accessibilityLabel, onPress }: TextProps) => (
  <Pressable
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="button"
    hitSlop={10}
    onPress={onPress}
    className="rounded-lg p-2 active:opacity-50 web:mx-2"
  >
    <Text className="font-primary-700 text-sm text-text-accent-02">{text}</Text>
  </Pressable>
);

/** Leaves its screen, unless it is told what to do. */
export const CancelHeader = ({ onPress }: { onPress?: () => void }) => {
  const navigation = useNavigation();
  return <NavigationText text="Cancel" onPress={onPress ?? (() => navigation.goBack())} />;
};
