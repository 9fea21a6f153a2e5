import { useExperimentReady } from '@libs/data-access/experiments/ExperimentContext';
import { hideSplash } from '@libs/platform/device/splash';
import { captureException } from '@libs/platform/services/crashReports';
import { useEffect } from 'react';

/** Takes the splash screen away once the first screen stands and the feature flags are known. */
export const useDismissSplash = (
  navigationIsReady: boolean,
  setHasDismissedSplash: (dismissed: boolean) => void,
) => {
  const isReady = useExperimentReady() && navigationIsReady;
  useEffect(() => {
    if (!isReady) return undefined;
    let isCurrent = true;
    void hideSplash()
      .catch((error) => {
        console.error('[NavigationUI] BootSplash.hide failed:', error);
        captureException(error);
      })
      .then(() => isCurrent && setHasDismissedSplash(true));
    return () => {
      isCurrent = false;
    };
  }, [isReady, setHasDismissedSplash]);
};
