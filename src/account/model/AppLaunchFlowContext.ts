import { createContext, useContext } from 'react';

import { firstLaunchStep, type LaunchStep } from './launchSteps';

interface AppLaunchFlow {
  currentStep: LaunchStep;
  /** Whoever ends a step calls it with that step. A step that is over already stays so. */
  findNextStep: (left: LaunchStep) => Promise<void>;
  /** The hint that the map shows, until it is dismissed. */
  simpleTooltipPromptMessage: string | null;
  dismissSimpleTooltipPrompt: () => void;
}

export const AppLaunchFlowContext = createContext<AppLaunchFlow>({
  currentStep: firstLaunchStep,
  findNextStep: async () => undefined,
  simpleTooltipPromptMessage: null,
  dismissSimpleTooltipPrompt: () => undefined,
});

export const useAppLaunch = () => useContext(AppLaunchFlowContext);
