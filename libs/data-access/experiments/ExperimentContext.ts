import type { ExperimentsClient } from '@libs/platform/services/experiments';
import { createContext, useContext } from 'react';

interface Experiments {
  /** Missing outside the provider, where every flag keeps its default. */
  experiment?: ExperimentsClient;
  /** The first start has ended, well or not. */
  isExperimentReady: boolean;
  /** Grows whenever the variants may have changed. */
  updateCounter: number;
}

export const ExperimentContext = createContext<Experiments>({ isExperimentReady: false, updateCounter: 0 });

export const useExperiment = () => useContext(ExperimentContext).experiment;
export const useExperimentReady = () => useContext(ExperimentContext).isExperimentReady;
export const useExperimentUpdateCounter = () => useContext(ExperimentContext).updateCounter;
