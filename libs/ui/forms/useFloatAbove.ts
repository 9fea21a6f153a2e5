import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones draw a raised view over all that follows it. For browsers see the other file. */
export const useFloatAbove: (view: RefObject<View | null>, isFloating: boolean) => void = () => undefined;
