import { normalize } from '@libs/ui/theme/normalize';

/** A button, and some room around it. */
const LOWEST = 56;

/** Of a screen's header, beneath the status bar. What else stands at the upper edge begins below it. */
export const headerHeight = (windowHeight: number) =>
  Math.max(LOWEST, normalize(windowHeight / 24, 'height'));
