import { useApolloClient } from '@apollo/client/react';
import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useMapStore } from '@/map/state/MapContext';
import { showPending } from '@/map/state/showPending';

import { LinkProblem } from './LinkProblem';
import { mapTargets } from './mapTargets';

interface Props {
  kind: keyof typeof mapTargets;
  id: string;
  onClose: () => void;
}

/** Opens on the map what one link names. Draws nothing itself: the map shows that something is on its way. */
export const MapTargetHandler = ({ kind, id, onClose }: Props) => {
  const client = useApolloClient();
  const map = useMapStore();
  const { showToast } = useContext(ToastContext);

  const open = useEffectEvent(async (isWanted: () => boolean) => {
    const target = mapTargets[kind];
    const pending = { reason: `deep-link-${kind}`, toastMessage: target.loading };
    let problem = '';
    try {
      await showPending(map, pending, () => target.open(id, { client, map, isWanted }));
    } catch (error) {
      console.error(`A link to ${kind} ${id} could not be opened:`, error);
      problem = error instanceof LinkProblem ? error.message : target.missing;
    }
    if (!isWanted()) return;
    if (problem) showToast(<ErrorToast>{problem}</ErrorToast>, 3000);
    onClose();
  });

  useEffect(() => {
    let isLatest = true;
    void open(() => isLatest);
    return () => {
      isLatest = false;
    };
  }, []);
  return null;
};
