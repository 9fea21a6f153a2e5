import { ampli } from '@libs/data-access/ampli';
import type { IonIconName } from '@libs/ui/icons';

import {
  DYNAMIC_ONBOARDING_TUTORIAL_FIND_PLACE_FLOW,
  DYNAMIC_ONBOARDING_TUTORIAL_TRACK_CONDITIONS_FLOW,
  SETTINGS_TUTORIAL_FLOW,
  type TutorialFlow,
} from '@/account/model/tutorialFlows';

export interface Tip {
  flow: TutorialFlow;
  text: string;
  icon: IonIconName;
  logStart: () => void;
}

export const tips: Tip[] = [
  {
    flow: DYNAMIC_ONBOARDING_TUTORIAL_FIND_PLACE_FLOW,
    text: 'Find a place to paddle',
    icon: 'location',
    logStart: () => ampli.tutorialTooltipsFindStart(),
  },
  {
    flow: DYNAMIC_ONBOARDING_TUTORIAL_TRACK_CONDITIONS_FLOW,
    text: 'Track river conditions',
    icon: 'water',
    logStart: () => ampli.tutorialTooltipsConditionsStart(),
  },
  {
    flow: SETTINGS_TUTORIAL_FLOW,
    text: 'Customize my maps',
    icon: 'layers',
    logStart: () => ampli.tutorialTooltipsCustomizeStart(),
  },
];

/** By the number of tips done. */
const progress = [
  {
    title: 'What would you like to learn?',
    text: 'Tap below to choose from quick tips designed to help you master the app and paddle smarter.',
    skip: 'Skip, I already know how',
  },
  {
    title: "You're on Your Way",
    text: "You're making great progress! Keep exploring tips to become a better paddler, faster.",
    skip: 'Skip',
  },
  { title: "You're Almost There", text: 'Just one more tip to go!' },
];
const allDone = {
  title: 'Ready to Explore?',
  text: "Dive into the app and discover what's next. If you have any other questions, chat with support—we're here to help.",
};

/** What the drawer with the tips says, and how its button to skip the rest reads, if it has one. */
export const describeProgress = (
  done: number,
  total: number,
): { title: string; text: string; skip?: string } => (done < total && progress[done]) || allDone;
