import { hideSplash } from '@libs/platform/device/splash';
import { CrashNotice } from '@libs/ui/errors/CrashNotice';
import { ErrorBoundary } from '@libs/ui/errors/ErrorBoundary';
import { type PropsWithChildren, useEffect } from 'react';

const Notice = ({ retry }: { retry: () => void }) => {
  // After a throw during the start nobody else would take it away.
  useEffect(() => void hideSplash(), []);
  return <CrashNotice what="The app" retry={retry} className="flex-1 justify-center" />;
};

/** For what throws outside of all screens. */
export const RootBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary where="root" fallback={(retry) => <Notice retry={retry} />}>
    {children}
  </ErrorBoundary>
);
