import { cn } from '@libs/ui/cn';
import { IonIcon } from '@libs/ui/icons';
import { Text } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { type ComponentProps, isValidElement, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

interface Props extends Omit<ComponentProps<typeof Pressable>, 'children' | 'onPress'> {
  onClose: () => void;
  leftText?: ReactNode;
  rightText?: ReactNode;
}

const asText = (text: ReactNode) => (isValidElement(text) ? text : <Text>{text}</Text>);

/** A cross in the top right corner of its parent. */
export const CloseButton = ({ onClose, leftText, rightText, className, ...props }: Props) => {
  const { colors, iconSize } = useStyledTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      hitSlop={10}
      onPress={onClose}
      {...props}
      className={cn(
        'absolute top-3 right-3 z-10 active:opacity-70',
        (leftText || rightText) && 'flex-row items-center gap-2',
        className,
      )}
    >
      {leftText && asText(leftText)}
      <View className="rounded-full" style={{ padding: normalize(3), backgroundColor: colors.light }}>
        <IonIcon name="close" size={iconSize.small} color={colors.dark} />
      </View>
      {rightText && asText(rightText)}
    </Pressable>
  );
};
