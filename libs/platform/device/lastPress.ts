import type { GestureResponderEvent, ViewProps } from 'react-native';

/** A native view, with what React Native keeps to itself. */
interface Place {
  parentElement: Place | null;
  isConnected: boolean;
  __internalInstanceHandle?: { memoizedProps?: { accessible?: boolean } };
}

let pressed: Place | undefined;
const note = ({ target }: GestureResponderEvent) => {
  pressed = target as unknown as Place;
};

/**
 * For the outermost view of the app. With a screen reader on, Android clicks the control itself, and iPhones touch
 * whatever lies in its middle.
 */
export const notePresses = { onClickCapture: note, onTouchEndCapture: note } as ViewProps;

/** What a phone's screen reader knows of the last press: the control around it. */
export const lastPressedControl = () => {
  let place: Place | null | undefined = pressed;
  while (place && !place.__internalInstanceHandle?.memoizedProps?.accessible) place = place.parentElement;
  return place;
};
