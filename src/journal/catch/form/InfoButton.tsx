import { MaterialIcon } from '@libs/ui/UiKit';
import { Pressable } from 'react-native';

interface Props {
  label: string;
  size: number;
  disabled?: boolean;
  onPress: () => void;
}

export const InfoButton = ({ label, size, ...button }: Props) => (
  <Pressable
    {...button}
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={12}
    className="active:opacity-50"
  >
    <MaterialIcon name="info-outline" size={size} className="text-icon-success-01" />
  </Pressable>
);
