import type { GestureResponderEvent, ViewProps } from 'react-native';

import { platformName } from './platformName';

/** A native view, with what React Native keeps to itself. `npm run phones` fails once that has changed. */
interface Place {
  parentElement: Place | null;
  isConnected: boolean;
  __internalInstanceHandle?: { memoizedProps?: { accessible?: boolean } | null };
}

const isAndroid = platformName === 'android';

let pressed: Place | null = null;
const note = ({ target }: GestureResponderEvent) => {
  pressed = target as unknown as Place;
};

/**
 * For the outermost view of the app. With a screen reader on, Android clicks the control itself, and iPhones touch
 * whatever lies in its middle.
 */
export const notePresses = { [isAndroid ? 'onClickCapture' : 'onTouchEndCapture']: note } as ViewProps;

/** What a phone's screen reader knows of the last press: on iPhones the outermost control, as each text is one too. */
export const lastPressedControl = () => {
  if (isAndroid) return pressed;
  let control: Place | null = null;
  for (let place = pressed; place; place = place.parentElement)
    if (place.__internalInstanceHandle?.memoizedProps?.accessible) control = place;
  return control;
};
