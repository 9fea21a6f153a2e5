import { firstLaunchStep, type LaunchFacts, leaveLaunchStep } from './launchSteps';

const settled: LaunchFacts = {
  isLocationSettled: true,
  hasNotifications: true,
  sessionCount: 3,
  surveyVariant: 'on',
  hasFirstName: true,
};
const fresh = { ...settled, isLocationSettled: false, hasNotifications: false, hasFirstName: false };

/** The steps that a user goes through who ends each one that comes up. */
const walk = (facts: LaunchFacts) => {
  const names: string[] = [];
  let step = firstLaunchStep;
  while (step.name !== 'complete') {
    step = leaveLaunchStep(step, { left: step.name, facts });
    names.push(step.name);
  }
  return names.join(' ');
};

test.each([
  ['after the sign-in', { ...fresh, sessionCount: 1 }, 'allowLocation survey simpleTooltipPrompt complete'],
  [
    'at the next start',
    { ...fresh, sessionCount: 2 },
    'allowLocation allowNotifications profileSetup complete',
  ],
  ['later', { ...fresh, sessionCount: 3 }, 'allowLocation complete'],
  ['after the sign-in, known', { ...settled, sessionCount: 1 }, 'survey simpleTooltipPrompt complete'],
  ['at the next start, known', { ...settled, sessionCount: 2 }, 'complete'],
  ['survey off', { ...settled, sessionCount: 1, surveyVariant: 'off' }, 'simpleTooltipPrompt complete'],
  [
    'no variants yet',
    { ...settled, sessionCount: 1, surveyVariant: undefined },
    'simpleTooltipPrompt complete',
  ],
])('%s', (_, facts, steps) => expect(walk(facts)).toBe(steps));

test('a step that is reported twice is left once, and an error lets the user through', () => {
  const facts = { ...fresh, sessionCount: 1 };
  const location = leaveLaunchStep(firstLaunchStep, { left: 'initial', facts });
  const survey = leaveLaunchStep(location, { left: 'allowLocation', facts });
  expect(leaveLaunchStep(survey, { left: 'allowLocation', facts })).toBe(survey);

  const complete = leaveLaunchStep(survey, { left: 'survey' });
  expect(complete.name).toBe('complete');
  expect(leaveLaunchStep(complete, { left: 'complete', facts })).toBe(complete);
});
