import { useOpenEdits } from '@libs/ui/inputs/openEdits';
import {
  CommonActions,
  type NavigationAction,
  useIsFocused,
  useNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useId, useState } from 'react';

import { type Go, mustAsk, type QuestionTexts, settle, unfinishedForms, useHeldExit } from './unfinished';

/** Links and tabs. All others are the ways out of the form itself: its buttons, a swipe, the system's back. */
const isFromElsewhere = ({ type, source }: NavigationAction, key: string) =>
  (type === 'NAVIGATE' || type === 'POP_TO_TOP') && source !== key;

const sendingTexts: QuestionTexts = {
  subHeaderText: 'This is still being sent. If that fails, it will be lost',
};

interface Options {
  /** Its own ways out ask as well. */
  asksAlways?: boolean;
  /** They do so meanwhile, in words for that. */
  isSending?: boolean;
  texts?: QuestionTexts;
  /** Asks in a way of its own. */
  ask?: (go: Go) => void;
  onDiscard?: Go;
  /** Where its own ways out lead, if not back to the screen before. */
  close?: Go;
  /** New parameters take nothing away from it. */
  takesParams?: boolean;
}

/** Whether a form holds something else than when it opened. */
export const useHasChanged = (values: unknown) => {
  const now = JSON.stringify(values);
  const [opened] = useState(now);
  return now !== opened;
};

/**
 * Keeps a form on a screen until the user saves or closes it: what comes from elsewhere, such as a link, asks before
 * it takes the form away. `hasChanged`: the user has entered something; what a look-up has filled in doesn't count.
 * Returns how to leave after a save, without the question.
 */
export const useUnfinished = (
  hasChanged: boolean,
  {
    isSending = false,
    asksAlways = isSending,
    takesParams = false,
    texts,
    ask,
    onDiscard,
    close,
  }: Options = {},
) => {
  const navigation = useNavigation();
  const { key, name, params } = useRoute();
  const id = useId();
  const isTyping = useOpenEdits((open) => open.count > 0);
  // A field doesn't say whose it is, but it was in the form that the user looked at.
  const isFocused = useIsFocused();
  const [isTypingHere, setTypingHere] = useState(false);
  if (isTypingHere !== isTyping && (isFocused || !isTyping)) setTypingHere(isTyping);
  const isChanged = hasChanged || isTypingHere;
  const hold = (go: Go) => {
    // In another tab: the user sees what the question is about.
    if (navigation.getParent()?.isFocused() === false)
      navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
    const discard = () => {
      onDiscard?.();
      settle(go);
    };
    if (ask) ask(discard);
    else useHeldExit.setState({ held: { ...(isSending ? sendingTexts : texts), id, go: discard } });
  };
  const holdNow = useEffectEvent(hold);

  useEffect(() => {
    if (!isChanged) return undefined;
    unfinishedForms.set(id, { key, takesParams, ask: (go) => holdNow(go) });
    return () => {
      unfinishedForms.delete(id);
      // A form that was saved meanwhile, or is gone with its user, has nothing left to ask.
      if (useHeldExit.getState().held?.id === id) useHeldExit.setState({ held: undefined });
    };
  }, [id, key, isChanged, takesParams]);

  usePreventRemove(asksAlways && isChanged, ({ data: { action } }) => {
    const go = () => navigation.dispatch(action);
    if (!mustAsk(id)) go();
    else hold(isFromElsewhere(action, key) ? go : (close ?? go));
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (asksAlways || !isFromElsewhere(action, key) || !mustAsk(id)) return;
        event.preventDefault();
        holdNow(() => navigation.dispatch(action));
      }),
    [navigation, id, key, asksAlways],
  );

  return (go: Go) => {
    unfinishedForms.delete(id);
    settle(go);
  };
};
