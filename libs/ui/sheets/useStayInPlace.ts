import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * A browser scrolls whatever hides a focused control, and so would push a drawer out of its frame. There this raises
 * the drawer instead, as does a mouse wheel, which scrolls nothing in a drawer that isn't fully open. Phones have
 * neither.
 */
export const useStayInPlace = (_content: RefObject<View | null>, _raise: () => void) => undefined;
