import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { Pressable } from 'react-native';

interface Props {
  icon: FontAwesomeName;
  accessibilityLabel: string;
  onPress: () => void;
  disabled?: boolean;
  hitSlop?: number;
}

/** A small icon in the accent colour, beside a heading or in a field. */
export const CircleButton = ({ icon, hitSlop = 8, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={hitSlop}
    {...props}
    className="size-8 items-center justify-center rounded-full bg-background-neutral-02 active:opacity-70"
  >
    <FontAwesome name={icon} size={14} className="text-text-accent-01" />
  </Pressable>
);
