import type { ReactNode } from 'react';
import { Pressable, Text } from 'react-native';

interface Props {
  onContribute?: () => void;
  contributeIcon?: ReactNode;
  buttonWidth: number;
  buttonHeight: number;
  /** Takes the space that is left, whatever its size. */
  flex?: boolean;
}

export const ContributeButton = ({
  onContribute,
  contributeIcon,
  buttonWidth,
  buttonHeight,
  flex = false,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Contribute photos"
    onPress={onContribute}
    className="items-center justify-center gap-1 rounded-xl bg-brand-sky/50 dark:bg-brand-sky/30 active:opacity-70"
    style={flex ? { flex: 1 } : { width: buttonWidth, height: buttonHeight }}
  >
    {contributeIcon}
    <Text className="text-center font-secondary-600 text-15 text-[#1C3738] dark:text-text-neutral-01">
      {'Contribute\nphotos'}
    </Text>
  </Pressable>
);
