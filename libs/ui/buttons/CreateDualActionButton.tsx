import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

const Half = ({ text, icon, onPress }: { text: string; icon?: FontAwesomeName; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={text}
    onPress={onPress}
    className="min-h-12 flex-row items-center gap-2 px-5 active:opacity-70"
  >
    {icon && <FontAwesome name={icon} size={16} className="text-text-on-accent-01" />}
    <Text className="font-primary-600 text-16 text-text-on-accent-01">{text}</Text>
  </Pressable>
);

interface Props {
  leftText: string;
  leftIcon?: FontAwesomeName;
  leftOnPress: () => void;
  rightText: string;
  rightIcon?: FontAwesomeName;
  rightOnPress: () => void;
  /** Over the end of a list. */
  bottomFloat?: boolean;
}

/** Two ways to a new one of what its screen lists, in one pill. */
export const CreateDualActionButton = ({ bottomFloat = false, ...props }: Props) => (
  <View
    pointerEvents="box-none"
    className={cn('items-center', bottomFloat && 'absolute inset-x-0 bottom-6 z-10')}
  >
    <View className="flex-row rounded-full bg-background-accent-01 shadow-md">
      <Half text={props.leftText} icon={props.leftIcon} onPress={props.leftOnPress} />
      <View className="w-0.5 bg-black/10" />
      <Half text={props.rightText} icon={props.rightIcon} onPress={props.rightOnPress} />
    </View>
  </View>
);
