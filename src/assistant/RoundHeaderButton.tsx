import { MaterialIcon, type MaterialIconName } from '@libs/ui/icons';
import { Pressable } from 'react-native';

interface Props {
  icon: MaterialIconName;
  iconClassName: string;
  label: string;
  onPress: () => void;
}

export const RoundHeaderButton = ({ icon, iconClassName, label, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={10}
    onPress={onPress}
    className="mr-3 size-10 items-center justify-center rounded-full bg-background-neutral-02 active:opacity-70"
  >
    <MaterialIcon name={icon} size={24} className={iconClassName} />
  </Pressable>
);
