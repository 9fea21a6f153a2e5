import { ActionModal } from '@libs/ui/modals/ActionModal';

import { useHeldExit } from './unfinished';

/** Asks before unsaved changes are lost, for all screens. Mounted once. */
export const ExitQuestion = () => {
  const held = useHeldExit((state) => state.held);
  if (!held) return null;
  const { id: _, go, ...texts } = held;
  const close = () => useHeldExit.setState({ held: undefined });
  return (
    <ActionModal
      headerText="Are you sure?"
      subHeaderText="All unsaved changes will be lost"
      {...texts}
      handleClose={close}
      handleConfirm={() => {
        close();
        go();
      }}
    />
  );
};
