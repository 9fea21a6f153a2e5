import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useRef } from 'react';

/**
 * The map-wide state has one camera and one map, but two tabs show a map. Each puts its own there while the user
 * looks at it. Returns the `ref` to give to the component.
 */
export const useSharedHandle = <Handle>(sharedRef: RefObject<Handle | null>) => {
  const ownRef = useRef<Handle | null>(null);
  const isFocused = useIsFocused();
  const isShown = useRef(isFocused);
  useEffect(() => {
    isShown.current = isFocused;
    if (isFocused) sharedRef.current = ownRef.current;
  }, [isFocused, sharedRef]);

  return useCallback(
    (handle: Handle | null) => {
      if (isShown.current || sharedRef.current === ownRef.current) sharedRef.current = handle;
      ownRef.current = handle;
    },
    [sharedRef],
  );
};
