import {
  DYNAMIC_ONBOARDING_TUTORIAL_FIND_PLACE_FLOW as findPlace,
  SETTINGS_TUTORIAL_FLOW as customize,
} from '@/account/model/tutorialFlows';

import { createTutorial } from './createTutorial';
import { placeContent } from './spotlight';

test('a tour goes forward and back, and is noted once when it ends', () => {
  const { getState: tutorial } = createTutorial();
  tutorial().nextStep();
  expect(tutorial()).toMatchObject({ currentStep: null, recentlyFinished: false });

  // Another one takes its place: the first isn't done.
  tutorial().startTutorial(customize);
  tutorial().startTutorial(findPlace);
  tutorial().nextStep();
  expect(tutorial()).toMatchObject({ currentStep: 'RIVER_CARD_EXPLORE', currentStepIndex: 1, totalSteps: 4 });
  tutorial().previousStep();
  tutorial().previousStep();
  const ended = { currentStep: null, currentStepIndex: -1, recentlyFinished: true };
  expect(tutorial()).toMatchObject({ ...ended, completedFlows: ['find-place'] });

  tutorial().startTutorial(findPlace);
  expect(tutorial().recentlyFinished).toBe(false);
  for (const _ of findPlace.steps) tutorial().nextStep();
  expect(tutorial()).toMatchObject({ ...ended, completedFlows: ['find-place'] });
});

test('a bubble stays in the window', () => {
  const window = { width: 390, height: 844 };
  const size = { width: 280, height: 120 };
  const anchor = (x: number, y: number) => ({ x, y, width: 40, height: 40 });
  expect(placeContent({ placement: 'top', frame: anchor(175, 400) }, size, window)).toEqual({
    left: 55,
    top: 268,
  });
  expect(placeContent({ placement: 'top', frame: anchor(340, 800) }, size, window)).toEqual({
    left: 94,
    top: 668,
  });
  expect(placeContent({ placement: 'left', frame: anchor(340, 20) }, size, window)).toEqual({
    left: 48,
    top: 16,
  });
  // Beside it there is no room.
  expect(
    placeContent({ placement: 'left', frame: anchor(270, 20) }, size, { width: 320, height: 568 }),
  ).toEqual({
    left: 24,
    top: 72,
  });
  expect(placeContent({ placement: 'bottom', frame: anchor(0, 0) }, size, window)).toEqual({
    left: 16,
    top: 52,
  });
});
