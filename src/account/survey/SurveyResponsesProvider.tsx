import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';

import { buildSimpleTooltipPromptMessage as buildDefault } from './buildSimpleTooltipPromptMessage';
import type { SurveyAnswers } from './questions';

interface SurveyResponses {
  /** Since the survey was finished, until the map's hint is dismissed. */
  responses: SurveyAnswers | null;
  setSurveyResponses: (answers: SurveyAnswers) => void;
  clearSurveyResponses: () => void;
  buildSimpleTooltipPromptMessage?: (answers: SurveyAnswers) => string | null;
}

const SurveyResponsesContext = createContext<SurveyResponses>({
  responses: null,
  setSurveyResponses: () => undefined,
  clearSurveyResponses: () => undefined,
});

export const useSurveyResponses = () => useContext(SurveyResponsesContext);

interface Props extends PropsWithChildren {
  buildSimpleTooltipPromptMessage?: SurveyResponses['buildSimpleTooltipPromptMessage'];
}

/** Keeps the answers in memory only: they are for the first hint on the map. */
export const SurveyResponsesProvider = ({
  buildSimpleTooltipPromptMessage = buildDefault,
  children,
}: Props) => {
  const [responses, setSurveyResponses] = useState<SurveyAnswers | null>(null);
  const value = useMemo(
    () => ({
      responses,
      setSurveyResponses,
      clearSurveyResponses: () => setSurveyResponses(null),
      buildSimpleTooltipPromptMessage,
    }),
    [responses, buildSimpleTooltipPromptMessage],
  );
  return <SurveyResponsesContext value={value}>{children}</SurveyResponsesContext>;
};
