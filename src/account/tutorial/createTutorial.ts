import { ampli } from '@libs/data-access/ampli';
import { createStore } from 'zustand';

import type { TutorialFlow } from '@/account/model/tutorialFlows';
import type { TutorialTooltips } from '@/account/model/TutorialTooltipContext';

/** The tour that runs, if one does, and what follows it. Nothing of it outlives the app's process. */
export const createTutorial = () =>
  createStore<TutorialTooltips>()((set, get) => {
    let running: TutorialFlow | null = null;
    const idle = { currentStep: null, currentStepIndex: -1, totalSteps: 0 };

    const endTutorial = () => {
      const { completedFlows } = get();
      const name = running?.name;
      set({
        ...idle,
        recentlyFinished: true,
        completedFlows: name && !completedFlows.includes(name) ? [...completedFlows, name] : completedFlows,
      });
      running = null;
    };
    const show = (index: number) => {
      const step = running?.steps[index];
      if (step) set({ currentStep: step, currentStepIndex: index });
      else endTutorial();
    };

    return {
      ...idle,
      recentlyFinished: false,
      setRecentlyFinished: (recentlyFinished) => set({ recentlyFinished }),
      startTutorial: (flow) => {
        ampli.tutorialTooltipsViewed({ source: flow.source });
        running = flow;
        set({ totalSteps: flow.steps.length, recentlyFinished: false });
        show(0);
      },
      nextStep: () => {
        if (!running) return;
        const step = get().currentStepIndex;
        ampli.tutorialTooltipsNext({ step });
        show(step + 1);
      },
      previousStep: () => {
        if (!running) return;
        const step = get().currentStepIndex;
        ampli.tutorialTooltipsBack({ step });
        show(step - 1);
      },
      endTutorial,
      showDynamicOnboardingDrawer: false,
      setShowDynamicOnboardingDrawer: (showDynamicOnboardingDrawer) => set({ showDynamicOnboardingDrawer }),
      completedFlows: [],
    };
  });
