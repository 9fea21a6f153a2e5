import { useMemo } from 'react';

import { useTidePredictions } from './useTidePredictions';

/** The stations that have predictions. Undefined while nobody knows, and empty after a failure. */
export const useTideStationIds = () => {
  const { file, error } = useTidePredictions();
  return useMemo(() => (file || error ? Object.keys(file?.stations ?? {}) : undefined), [file, error]);
};
