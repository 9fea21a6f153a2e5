import { createContext, useContext } from 'react';

import type { TutorialFlow, TutorialTooltipStep } from './tutorialFlows';

export interface TutorialTooltips {
  /** Null while no tour runs. */
  currentStep: TutorialTooltipStep | null;
  /** Below 0 while no tour runs. */
  currentStepIndex: number;
  totalSteps: number;
  /** A tour has ended, and the user hasn't yet chosen what comes next. */
  recentlyFinished: boolean;
  setRecentlyFinished: (recentlyFinished: boolean) => void;
  /** Takes the place of a running one. */
  startTutorial: (flow: TutorialFlow) => void;
  nextStep: () => void;
  previousStep: () => void;
  endTutorial: () => void;
  showDynamicOnboardingDrawer: boolean;
  setShowDynamicOnboardingDrawer: (isShown: boolean) => void;
  /** Since the app started. */
  completedFlows: TutorialFlow['name'][];
}

const nothing = () => undefined;

export const TutorialTooltipContext = createContext<TutorialTooltips>({
  currentStep: null,
  currentStepIndex: -1,
  totalSteps: 0,
  recentlyFinished: false,
  setRecentlyFinished: nothing,
  startTutorial: nothing,
  nextStep: nothing,
  previousStep: nothing,
  endTutorial: nothing,
  showDynamicOnboardingDrawer: false,
  setShowDynamicOnboardingDrawer: nothing,
  completedFlows: [],
});

export const useTutorialTooltips = () => useContext(TutorialTooltipContext);
