import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * A browser scrolls whatever hides a focused control, and so would push a drawer out of its frame. There this raises
 * the drawer instead. Phones do nothing of the kind.
 */
export const useStayInPlace = (_content: RefObject<View | null>, _raise: () => void) => undefined;
