import type { SurveyQuestion } from './questions';

/** One answer says it all: the next question follows at once. */
export const isSingleChoice = ({ type }: SurveyQuestion) => type === 'selectOne' || type === 'selectOneImage';

export const hasPictures = ({ type }: SurveyQuestion) => type === 'selectOneImage' || type === 'selectNImage';

/** How many answers the user may choose, in words; nothing where that shows by itself. */
export const captionOf = ({ type, maxSelections }: SurveyQuestion) => {
  if (type === 'selectOne') return 'Select one';
  if (type === 'selectAll') return 'Select all that apply';
  if (type === 'selectOneImage') return undefined;
  if (maxSelections) return `Select up to ${maxSelections}`;
  return type === 'selectNImage' ? 'Select all that apply' : undefined;
};

/** The chosen values after a tap on an answer: the same list if the tap changes nothing. */
export const tapAnswer = (question: SurveyQuestion, chosen: string[], value: string) => {
  if (chosen.includes(value))
    return isSingleChoice(question) ? chosen : chosen.filter((each) => each !== value);
  if (isSingleChoice(question)) return [value];
  const limit = question.type === 'selectAll' ? undefined : question.maxSelections;
  return limit && chosen.length >= limit ? chosen : [...chosen, value];
};
