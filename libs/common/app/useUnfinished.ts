import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId } from 'react';

import { type Go, mustAsk, type QuestionTexts, settle, unfinishedForms, useHeldExit } from './unfinished';

/** Links and tabs. All others are the ways out of the form itself: its buttons, a swipe, the system's back. */
const fromElsewhere = ['NAVIGATE', 'POP_TO_TOP'];

interface Options {
  /** Its own ways out ask as well. */
  asksAlways?: boolean;
  texts?: QuestionTexts;
  /** Asks in a way of its own. */
  ask?: (go: Go) => void;
  onDiscard?: Go;
  /** Where its own ways out lead, if not back to the screen before. */
  close?: Go;
}

/**
 * Keeps a form on a screen until the user saves or closes it: what comes from elsewhere, such as a link, asks before
 * it takes the form away. `isChanged`: the user has entered something; what a look-up has filled in doesn't count.
 * Returns how to leave after a save, without the question.
 */
export const useUnfinished = (
  isChanged: boolean,
  { asksAlways = false, texts, ask, onDiscard, close }: Options = {},
) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const id = useId();
  const hold = (go: Go) => {
    const discard = () => {
      onDiscard?.();
      settle(go);
    };
    if (ask) ask(discard);
    else useHeldExit.setState({ held: { ...texts, go: discard } });
  };
  const holdNow = useEffectEvent(hold);

  useEffect(() => {
    if (!isChanged) return undefined;
    unfinishedForms.set(id, { key, ask: (go) => holdNow(go) });
    return () => void unfinishedForms.delete(id);
  }, [id, key, isChanged]);

  usePreventRemove(asksAlways && isChanged, ({ data: { action } }) => {
    const go = () => navigation.dispatch(action);
    if (!mustAsk(id)) go();
    else hold(fromElsewhere.includes(action.type) ? go : (close ?? go));
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (asksAlways || !fromElsewhere.includes(action.type) || !mustAsk(id)) return;
        event.preventDefault();
        holdNow(() => navigation.dispatch(action));
      }),
    [navigation, id, asksAlways],
  );

  return (go: Go) => {
    unfinishedForms.delete(id);
    useHeldExit.setState({ held: undefined });
    settle(go);
  };
};
