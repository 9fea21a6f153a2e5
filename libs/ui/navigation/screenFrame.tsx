import { CrashNotice } from '@libs/ui/errors/CrashNotice';
import { ErrorBoundary } from '@libs/ui/errors/ErrorBoundary';
import type { ReactNode } from 'react';

import { ScreenKeys } from './ScreenKeys';

interface Props {
  route: { name: string; params?: object };
  navigation: { canGoBack: () => boolean; goBack: () => void };
  children: ReactNode;
}

/** What every screen is drawn in: a navigator's `screenLayout`, which it calls as a plain function. */
export const screenFrame = ({ route, navigation, children }: Props) => (
  <ErrorBoundary
    where={`screen ${route.name}`}
    resetKey={route.params}
    fallback={(retry) => (
      <CrashNotice
        what="This screen"
        retry={retry}
        leave={navigation.canGoBack() ? { label: 'Go back', onPress: () => navigation.goBack() } : undefined}
        className="flex-1 justify-center"
      />
    )}
  >
    <ScreenKeys />
    {children}
  </ErrorBoundary>
);
