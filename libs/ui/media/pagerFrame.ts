import type { Ref } from 'react';
import type { View, ViewProps } from 'react-native';

/**
 * What the frame around pages needs in a browser: the arrow keys turn pages, and focus on something in the next page
 * doesn't scroll it into view. Phones need none of it.
 */
export const pagerFrame = (_turn: (step: 1 | -1) => void): ViewProps => ({});

/** For one page: nobody reaches into those beside the current one. */
export const pageReach = (isCurrent: boolean): ViewProps & { ref?: Ref<View> } => ({
  'aria-hidden': !isCurrent,
});
