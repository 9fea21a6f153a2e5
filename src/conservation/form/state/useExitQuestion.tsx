import { ActionModal } from '@libs/ui/modals/ActionModal';
import { type NavigationAction, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';

/** Asks before the screen goes, whatever takes it away: its close button, the system's back, a link. */
export const useExitQuestion = (onDiscard: () => void) => {
  const navigation = useNavigation();
  const [held, hold] = useState<NavigationAction>();
  const isDone = useRef(false);
  usePreventRemove(true, ({ data: { action } }) =>
    isDone.current ? navigation.dispatch(action) : hold(action),
  );

  /** Without the question, and only while the screen is still on top. */
  const leave = (go: () => void) => {
    isDone.current = true;
    hold(undefined);
    if (navigation.isFocused()) go();
  };

  const question = held && (
    <ActionModal
      headerText="Are you sure?"
      subHeaderText="All unsaved changes will be lost"
      handleClose={() => hold(undefined)}
      handleConfirm={() =>
        leave(() => {
          onDiscard();
          navigation.dispatch(held);
        })
      }
    />
  );
  return { question, leave };
};
