import { useUnfinished } from '@libs/common/app/useUnfinished';

/** Asks before a link takes along what is being typed, also if it lies beneath an answer or the history by now. */
export const useUnsentQuestion = (text: string) =>
  useUnfinished(!!text.trim(), { texts: { subHeaderText: 'Your unsent question will be lost' } });
