import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import { isBrowser } from '../device/platformName';

/** A picture of what a view shows now, as the address of a temporary file. */
export const captureView = (
  view: RefObject<View | null>,
  { format = 'png', ...size }: { format?: 'png' | 'jpg'; width?: number; height?: number } = {},
) => captureRef(view, { format, quality: 0.9, result: isBrowser ? 'data-uri' : 'tmpfile', ...size });
