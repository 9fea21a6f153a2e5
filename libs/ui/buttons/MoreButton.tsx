import { MaterialIcon } from '@libs/ui/icons';
import { Pressable } from 'react-native';

interface Props {
  onPress: () => void;
  testID?: string;
}

export const MoreButton = (props: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="More options"
    hitSlop={10}
    className="size-8 items-center justify-center active:opacity-50"
    {...props}
  >
    <MaterialIcon name="more-horiz" size={24} className="text-icon-neutral-02" />
  </Pressable>
);
