import { useState } from 'react';
import { Pressable } from 'react-native';

/** Android's longest pause between the taps of a double tap. */
export const DOUBLE_TAP_MS = 300;

/** Lies over what has just appeared: the second of two quick taps was meant for what was there before. */
export const DoubleTapCover = () => {
  const [isThere, setThere] = useState(true);
  return (
    isThere && (
      <Pressable
        aria-hidden
        tabIndex={-1}
        className="absolute inset-0"
        // A slow phone draws it later than it mounts.
        onLayout={() => setTimeout(() => setThere(false), DOUBLE_TAP_MS)}
      />
    )
  );
};
