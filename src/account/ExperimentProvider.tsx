import { useApolloClient } from '@apollo/client/react';
import { syncPermissionUserProperties } from '@libs/data-access/ampli/permissionUserProperties';
import { experiment } from '@libs/data-access/experiments/experiment';
import { ExperimentContext } from '@libs/data-access/experiments/ExperimentContext';
import { onAppStateChange } from '@libs/platform/device/appState';
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';

import { createUserTracker } from './model/createUserTracker';
import { useUser } from './model/UserContext';

/** Fetches the feature flags, and again once the services know who the user is. */
export const ExperimentProvider = ({ children }: PropsWithChildren) => {
  const client = useApolloClient();
  const { appUser } = useUser();
  const [isExperimentReady, setIsExperimentReady] = useState(false);
  const [updateCounter, setUpdateCounter] = useState(0);
  const [track] = useState(() => createUserTracker(client, () => setUpdateCounter((count) => count + 1)));

  useEffect(() => {
    experiment
      .start()
      .then(() => setUpdateCounter((count) => count + 1))
      .catch((error) => console.error('[ExperimentProvider] Failed to initialize:', error))
      .finally(() => setIsExperimentReady(true));
  }, []);
  useEffect(() => track(appUser), [track, appUser]);
  useEffect(() => onAppStateChange((state) => state === 'active' && void syncPermissionUserProperties()), []);

  const value = useMemo(
    () => ({ experiment, isExperimentReady, updateCounter }),
    [isExperimentReady, updateCounter],
  );
  return <ExperimentContext value={value}>{children}</ExperimentContext>;
};
