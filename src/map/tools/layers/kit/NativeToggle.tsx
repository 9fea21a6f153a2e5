import { isBrowser, platformName } from '@libs/platform/device/platformName';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useState } from 'react';
import { Switch } from 'react-native';

/** Hears the position that the user wants, and answers whether the setting has it now. */
export type OnToggle = (isOn: boolean) => boolean | Promise<boolean>;

/** In the browser the thumb of a switch that is on has a colour of its own. */
const white = { thumbColor: '#FFFFFF', activeThumbColor: '#FFFFFF' };
/** Beside a line of text: the browser's switch is smaller than a phone's, that of iOS larger. */
const size = isBrowser ? { height: 24 } : platformName === 'ios' && { transform: [{ scale: 0.8 }] };

interface Props {
  value: boolean;
  onPress: OnToggle;
  accessibilityLabel: string;
}

/** The system's switch. It moves when the setting's owner agrees, or when `value` changes. */
export const NativeToggle = ({ value, onPress, accessibilityLabel }: Props) => {
  const colors = useThemeColors();
  const [isOn, setOn] = useState(value);
  const [followed, follow] = useState(value);
  if (value !== followed) {
    follow(value);
    setOn(value);
  }
  const request = async () => {
    try {
      if (await onPress(!isOn)) setOn(!isOn);
    } catch (error) {
      console.debug(`"${accessibilityLabel}" stays as it was:`, error);
    }
  };
  return (
    <Switch
      accessibilityLabel={accessibilityLabel}
      value={isOn}
      onValueChange={() => void request()}
      trackColor={{ false: colors['background-neutral-04'], true: colors['background-brand-01'] }}
      {...white}
      style={size}
    />
  );
};
