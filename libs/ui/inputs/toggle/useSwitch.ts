import { useState } from 'react';

/** A switch moves at once when it is pressed, and follows its caller's value at each change. */
export const useSwitch = (value: boolean, onPress?: (value: boolean) => void) => {
  const [isOn, setOn] = useState(value);
  const [followed, follow] = useState(value);
  if (value !== followed) {
    follow(value);
    setOn(value);
  }
  const flip = () => {
    setOn(!isOn);
    onPress?.(!isOn);
  };
  return [isOn, flip] as const;
};
