import { useApolloClient } from '@apollo/client/react';
import { isOnline } from '@libs/platform/network/connectivity';
import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useMapStore } from '@/map/state/MapContext';
import { showPending } from '@/map/state/showPending';

import { LinkProblem, OFFLINE, problemText } from './LinkProblem';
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
    // A request would wait for a signal, and take the user to the map whenever that comes.
    const fetchPolicy = isOnline() ? 'network-only' : 'cache-only';
    let problem = '';
    try {
      await showPending(map, pending, () => target.open(id, { client, fetchPolicy, map, isWanted }));
    } catch (error) {
      if (fetchPolicy === 'cache-only') problem = OFFLINE;
      else if (error instanceof LinkProblem) problem = error.message;
      else {
        console.error(`A link to ${kind} ${id} could not be opened:`, error);
        problem = problemText(error, target.missing);
      }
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
