import { ToastContext } from '@libs/ui/toasts';
import { useContext, useState } from 'react';

import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';
import { useMapPressHandlers } from '@/map/drawers';
import { useMapStore } from '@/map/state/MapContext';
import type { MapScreen } from '@/map/state/MapScreenContext';
import { createPressSteps } from '@/map/state/pressSteps';

import { useDrawerServices } from './useDrawerServices';

/** What this map hands to its layers, overlays and tools. */
export const useOwnScreen = (): MapScreen => {
  const map = useMapStore();
  const services = useDrawerServices();
  const { hideToast } = useContext(ToastContext);
  const { currentStep: currentTutorialStep, nextStep } = useTutorialTooltips();
  const presses = useMapPressHandlers({ services, hideToast, currentTutorialStep, nextStep });
  const [screen] = useState(() => ({ presses, services, steps: createPressSteps(map, services) }));
  return screen;
};
