import { captionOf, tapAnswer } from './answering';
import { buildSimpleTooltipPromptMessage } from './buildSimpleTooltipPromptMessage';
import type { SurveyAnswerType } from './questions';

const question = (type: SurveyAnswerType, maxSelections?: number) => ({
  id: 'onboarding_boats',
  question: 'Which boats do you have?',
  type,
  maxSelections,
  answers: [],
});

test.each([
  ['selectOne', undefined, 'Select one', 'canoe', 'canoe', 'raft'],
  ['selectOneImage', undefined, undefined, 'canoe', 'canoe', 'raft'],
  ['selectN', 2, 'Select up to 2', 'canoe sup', 'sup', 'canoe sup'],
  ['selectN', undefined, undefined, 'canoe sup', 'sup', 'canoe sup raft'],
  ['selectNImage', undefined, 'Select all that apply', 'canoe sup', 'sup', 'canoe sup raft'],
  ['selectAll', 2, 'Select all that apply', 'canoe sup', 'sup', 'canoe sup raft'],
] as const)('%s, at most %s: "%s"', (type, max, caption, chosen, afterChosen, afterOther) => {
  const asked = question(type, max);
  const tap = (value: string) => tapAnswer(asked, chosen.split(' '), value).join(' ');
  expect(captionOf(asked)).toBe(caption);
  expect(tap('canoe')).toBe(afterChosen);
  expect(tap('raft')).toBe(afterOther);
});

test('the first hint on the map follows the answers', () => {
  const hint = (hydrology?: string, pois?: string) =>
    buildSimpleTooltipPromptMessage({
      onboarding_customize_map_hydrology: hydrology ? [hydrology] : [],
      ...(pois && { onboarding_customize_map_pois: [pois] }),
    });
  expect(hint()).toBe('Start by tapping the map or searching for a water to save.');
  expect(hint('lakes')).toBe('Start by: Tapping a lake on the map to explore one of your favorite spots.');
  expect(hint('rivers', 'boat')).toBe(
    'Start by: Tapping a blue river line to learn more and plan your trip. Look for boat ramps on the map when you’re ready to launch.',
  );
});
