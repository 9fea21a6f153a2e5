import type { ComponentType } from 'react';

/**
 * Aids for development, loaded when they are opened. The condition stands here in full, and not in the settings, so
 * that the bundler can leave them out of a release.
 */
export const devScreens: Record<string, () => ComponentType> =
  __DEV__ || process.env.EXPO_PUBLIC_TEST_HANDLES === 'on'
    ? {
        MapLab: () => require('./MapLab').MapLab,
        Gallery: () => require('./Gallery').Gallery,
      }
    : {};
