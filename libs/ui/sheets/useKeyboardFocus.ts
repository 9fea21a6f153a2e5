import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Takes who came by a browser's keyboard into what has opened, and back when it closes. Phones have neither. */
export const useKeyboardFocus = (_content: RefObject<View | null>) => undefined;
