import { isIOS26OrLater } from '@libs/common/app/largeHeader';
import type { FontAwesomeName } from '@libs/ui/icons';
import { cn, FontAwesome } from '@libs/ui/UiKit';
import { Pressable } from 'react-native';

interface Props {
  icon: FontAwesomeName;
  accessibilityLabel: string;
  disabled?: boolean;
  onPress: () => void;
}

export const HeaderButton = ({ icon, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={6}
    {...props}
    className={cn(
      'size-9 items-center justify-center rounded-full active:opacity-60 web:mx-3',
      // There the header draws a circle around its buttons by itself.
      !isIOS26OrLater && 'bg-background-neutral-02/50',
      props.disabled && 'opacity-50',
    )}
  >
    <FontAwesome name={icon} size={isIOS26OrLater ? 20 : 16} className="text-icon-neutral-02" />
  </Pressable>
);
