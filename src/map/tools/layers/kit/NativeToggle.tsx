import { PlatformSwitch } from '@libs/ui/inputs/toggle/PlatformSwitch';
import { useLayoutEffect, useRef, useState } from 'react';

/** Hears the position that the user wants, and answers whether the setting has it now. */
export type OnToggle = (isOn: boolean) => boolean | Promise<boolean>;

interface Props {
  value: boolean;
  onPress: OnToggle;
  accessibilityLabel: string;
}

/** The system's switch. It moves when the setting's owner agrees, or when `value` changes. */
export const NativeToggle = ({ value, onPress, accessibilityLabel }: Props) => {
  const [isOn, setOn] = useState(value);
  const [followed, follow] = useState(value);
  if (value !== followed) {
    follow(value);
    setOn(value);
  }
  const latest = useRef(value);
  useLayoutEffect(() => void (latest.current = value), [value]);
  const request = async () => {
    try {
      // Once the owner has passed another value, the answer is old news and could undo the next one.
      if ((await onPress(!isOn)) && latest.current === value) setOn(!isOn);
    } catch (error) {
      console.debug(`"${accessibilityLabel}" stays as it was:`, error);
    }
  };
  return (
    <PlatformSwitch
      accessibilityLabel={accessibilityLabel}
      value={isOn}
      onValueChange={() => void request()}
    />
  );
};
