import type { ViewProps } from 'react-native';

/**
 * What the frame around pages needs in a browser: the arrow keys turn pages, and focus on something in the next page
 * doesn't scroll it into view. Phones need none of it.
 */
export const pagerFrame = (_turn: (step: 1 | -1) => void): ViewProps => ({});
