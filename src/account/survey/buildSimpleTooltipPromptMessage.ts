import type { SurveyAnswers } from './questions';

export const DEFAULT_SIMPLE_TOOLTIP_PROMPT_MESSAGE =
  'Start by tapping the map or searching for a water to save.';

/** Hints by the first answer to each of the fishing brand's questions. */
const hints: Record<string, Record<string, string>> = {
  onboarding_customize_map_hydrology: {
    rivers: 'Tapping a blue river line to learn more and plan your trip.',
    lakes: 'Tapping a lake on the map to explore one of your favorite spots.',
    other: 'Tapping the map to explore places to fish.',
  },
  onboarding_customize_map_pois: {
    boat: 'Look for boat ramps on the map when you’re ready to launch.',
    on_foot: 'Tap access points for wading and shore access.',
    other: 'Explore launches, access, and more on the map.',
  },
};

/** The hint on the map, after what the user said in the survey. */
export const buildSimpleTooltipPromptMessage = (answers: SurveyAnswers): string | null => {
  const fitting = Object.entries(hints).flatMap(
    ([question, texts]) => texts[answers[question]?.[0] ?? ''] ?? [],
  );
  return fitting.length > 0 ? `Start by: ${fitting.join(' ')}` : DEFAULT_SIMPLE_TOOLTIP_PROMPT_MESSAGE;
};
