/** What the steps depend on. */
export interface LaunchFacts {
  /** The app may read the position, or has asked for it before. */
  isLocationSettled: boolean;
  hasNotifications: boolean;
  /** The run in which the user signed in is the first. */
  sessionCount: number;
  /** Of the experiment with the survey; nothing while the experiments aren't there. */
  surveyVariant?: string;
  hasFirstName: boolean;
}

export const FLOW_STEPS = {
  INITIAL: 'initial',
  ALLOW_LOCATION: 'allowLocation',
  SURVEY: 'survey',
  SIMPLE_TOOLTIP_PROMPT: 'simpleTooltipPrompt',
  TOOLTIPS: 'tooltips',
  ALLOW_NOTIFICATIONS: 'allowNotifications',
  PROFILE_SETUP: 'profileSetup',
  COMPLETE: 'complete',
  ALLOW_TRACKING: 'allowTracking',
  DYNAMIC_TOOLTIPS: 'dynamicTooltips',
} as const;

export interface LaunchStep {
  name: (typeof FLOW_STEPS)[keyof typeof FLOW_STEPS];
  shouldEnter: (facts: LaunchFacts) => boolean;
}

const never = () => false;

/** What a user is led through after the start. The sign-in asks for little: the rest waits for the next start. */
const steps: [LaunchStep, ...LaunchStep[]] = [
  { name: 'initial', shouldEnter: never },
  { name: 'allowLocation', shouldEnter: ({ isLocationSettled }) => !isLocationSettled },
  {
    name: 'survey',
    shouldEnter: ({ sessionCount, surveyVariant }) => sessionCount === 1 && surveyVariant === 'on',
  },
  { name: 'simpleTooltipPrompt', shouldEnter: ({ sessionCount }) => sessionCount === 1 },
  // Nobody is led through these: iOS asks about tracking by itself, and the tours wait in the settings.
  { name: 'tooltips', shouldEnter: never },
  { name: 'allowTracking', shouldEnter: never },
  { name: 'dynamicTooltips', shouldEnter: never },
  {
    name: 'allowNotifications',
    shouldEnter: ({ sessionCount, hasNotifications }) => sessionCount === 2 && !hasNotifications,
  },
  {
    name: 'profileSetup',
    shouldEnter: ({ sessionCount, hasFirstName }) => sessionCount === 2 && !hasFirstName,
  },
];
const complete: LaunchStep = { name: 'complete', shouldEnter: () => true };

export const firstLaunchStep = steps[0];

/** The user is on the map, if only with a hint over it: what links name can open. */
export const isOnMap = ({ name }: LaunchStep) => name === 'simpleTooltipPrompt' || name === 'complete';

/** Without facts, since something went wrong, the user is let through. */
interface LeftStep {
  left: LaunchStep['name'];
  facts?: LaunchFacts;
}

/** The step after one that was left. Whoever reports a step that is over already changes nothing. */
export const leaveLaunchStep = (current: LaunchStep, { left, facts }: LeftStep): LaunchStep => {
  if (left !== current.name) return current;
  const later = steps.slice(steps.indexOf(current) + 1);
  return (facts && current !== complete && later.find((step) => step.shouldEnter(facts))) || complete;
};
