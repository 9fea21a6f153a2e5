import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

interface Props {
  icon: FontAwesomeName;
  /** Under it, on a dark backdrop. */
  label?: string;
  accessibilityLabel: string;
  /** Size and colour of the circle. */
  className: string;
  iconSize?: number;
  onPress: () => void;
}

export const RoundButton = ({ icon, label, className, iconSize = 20, ...props }: Props) => (
  <Pressable accessibilityRole="button" className="items-center gap-2 active:opacity-70" {...props}>
    <View className={cn('items-center justify-center rounded-full', className)}>
      <FontAwesome name={icon} size={iconSize} className="text-white" />
    </View>
    {label && <Text className="font-primary-600 text-14 text-white">{label}</Text>}
  </Pressable>
);
