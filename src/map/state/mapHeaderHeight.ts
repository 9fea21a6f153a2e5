import { normalize } from '@libs/ui/theme/normalize';

/** The search button, and some room around it. */
const LOWEST = 56;

/** Of the header over the map, beneath the status bar. What else stands at the map's upper edge begins below it. */
export const mapHeaderHeight = (windowHeight: number) =>
  Math.max(LOWEST, normalize(windowHeight / 24, 'height'));
