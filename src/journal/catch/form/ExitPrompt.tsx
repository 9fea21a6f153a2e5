import { ActionModal } from '@libs/ui/modals/ActionModal';
import { useIsFocused } from '@react-navigation/native';

import { useJournalEntryForm } from './state/JournalEntryFormProvider';

/** What the header's back control brings up. The list of catches and the form over it share the flag. */
export const ExitPrompt = ({ onLeave }: { onLeave: () => void }) => {
  const isFocused = useIsFocused();
  const [isShown, setShown] = useJournalEntryForm(
    (state) => [state.showExitJournalFormModal, state.setShowExitJournalFormModal] as const,
  );
  if (!isShown || !isFocused) return null;
  return (
    <ActionModal
      headerText="Are you sure?"
      subHeaderText="All unsaved changes will be lost"
      handleClose={() => setShown(false)}
      handleConfirm={() => {
        setShown(false);
        onLeave();
      }}
    />
  );
};
