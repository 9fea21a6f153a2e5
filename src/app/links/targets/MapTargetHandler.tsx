import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext, useEffect, useEffectEvent } from 'react';

import { type Outcome, useOpenOnMap, WATER_ZOOM } from '@/map/state/openOnMap/openOnMap';

import { OFFLINE, problemText } from './LinkProblem';
import { type MapTarget, mapTargets } from './mapTargets';

interface Props {
  kind: keyof typeof mapTargets;
  id: string;
  onClose: () => void;
}

const problemOf = (outcome: Outcome, { missing, nothing = missing, unplaced = missing }: MapTarget) => {
  switch (outcome.is) {
    case 'offline':
      return OFFLINE;
    case 'missing':
      return nothing;
    case 'unplaced':
      return unplaced;
    case 'failed':
      return problemText(outcome.error, missing);
    default:
      return undefined;
  }
};

/** Opens on the map what one link names. Draws nothing itself: the map shows that something is on its way. */
export const MapTargetHandler = ({ kind, id, onClose }: Props) => {
  const openOnMap = useOpenOnMap();
  const { showToast } = useContext(ToastContext);

  const open = useEffectEvent(async (isLatest: () => boolean) => {
    const target = mapTargets[kind];
    const outcome = await openOnMap({ kind: target.kind, id }, (found) =>
      navigateToDashboardMap({
        ...found,
        // A place is near enough once it is tapped.
        flyToCoords: found.selectedWater?.centerOfWater?.coordinates,
        flyToCoordsZoom: WATER_ZOOM,
      }),
    );
    if (!isLatest()) return;
    if (outcome.is === 'failed') console.error(`A link to ${kind} ${id} could not be opened:`, outcome.error);
    const problem = problemOf(outcome, target);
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
