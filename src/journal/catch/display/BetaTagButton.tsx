import { Pressable, Text } from 'react-native';

interface Props {
  onPress?: () => void;
  disabled?: boolean;
}

/** Beside a value that the measuring tool has found. */
export const BetaTagButton = ({ onPress, disabled }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={10}
    disabled={disabled}
    onPress={onPress}
    className="rounded-full bg-background-neutral-04 px-2 py-0.5 active:opacity-70"
  >
    <Text className="font-secondary-600 text-xs text-text-accent-02">Beta</Text>
  </Pressable>
);
