import { useContext } from 'react';

import { ExperimentContext } from './ExperimentContext';

// Both read the whole context: its update counter has components ask again.

/** Whether the service has the flag on. The default holds where nobody can ask it, outside the provider. */
export const useAmplitudeFeatureFlag = (key: string, defaultValue = false) => {
  const { experiment } = useContext(ExperimentContext);
  return experiment ? experiment.variant(key).value === 'on' : defaultValue;
};

/** The text that the service has for the key. Nothing means that no answer has come yet. */
export const useAmplitudeFeatureFlagVariant = (key: string, fallback?: string) => {
  const { experiment, isExperimentReady } = useContext(ExperimentContext);
  return experiment && isExperimentReady ? (experiment.variant(key).value ?? fallback) : undefined;
};
