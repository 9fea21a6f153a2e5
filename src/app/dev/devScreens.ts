import type { RouteName } from '@libs/ui/navigation/routes';
import type { Brand, Scheme } from '@libs/ui/theme/tokens';
import type { ComponentType } from 'react';

declare global {
  interface AppRoutes {
    MapLab: undefined;
    Gallery: { brand?: Brand; scheme?: Scheme; area?: string } | undefined;
  }
}

/**
 * Aids for development, loaded when they are opened. The condition stands here in full, and not in the settings, so
 * that the bundler can leave them out of a release.
 */
export const devScreens: { name: RouteName; getComponent: () => ComponentType }[] =
  __DEV__ || process.env.EXPO_PUBLIC_TEST_HANDLES === 'on'
    ? [
        { name: 'MapLab', getComponent: () => require('./MapLab').MapLab },
        { name: 'Gallery', getComponent: () => require('./Gallery').Gallery },
      ]
    : [];
