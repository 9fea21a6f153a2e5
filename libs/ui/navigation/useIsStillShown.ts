import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/** Asked when an answer has come: whether what has asked for it is still there, and not the next of its kind. */
export const useIsMounted = () => {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
};

/**
 * Asked when an answer has come: whether the user is still where they pressed. Without a signal that may be hours
 * later, and must not pull them out of whatever they are doing then.
 */
export const useIsStillShown = () => {
  const screen = useContext(NavigationContext);
  const isMounted = useIsMounted();
  return () => isMounted() && screen?.isFocused() !== false;
};
