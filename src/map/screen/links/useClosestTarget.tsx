import { useApolloClient } from '@apollo/client/react';
import { useUnits } from '@libs/common/units';
import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useAppLaunch } from '@/account/model/AppLaunchFlowContext';
import { useMapStore } from '@/map/state/MapContext';

import type { ClosestTarget } from './closestTargets';
import type { Openers } from './createOpeners';
import { openClosest } from './openClosest';

interface Options {
  target: ClosestTarget | null;
  openers: Openers;
  /** Forgets the parameters, so that a link is followed once. */
  onDone: () => void;
}

/** Looks for what a link wants to be nearest, once the user has been led into the app. */
export const useClosestTarget = ({ target, openers, onDone }: Options) => {
  const client = useApolloClient();
  const map = useMapStore();
  const { formatDistance } = useUnits();
  const { showToast } = useContext(ToastContext);
  const isInside = useAppLaunch().currentStep.name === 'complete';

  const search = useEffectEvent(async (wanted: ClosestTarget, isStale: () => boolean) => {
    const problem = await openClosest(wanted, { client, map, openers, isStale, formatDistance });
    if (isStale()) return;
    if (problem) showToast(<ErrorToast>{problem}</ErrorToast>, 4000);
    onDone();
  });
  useEffect(() => {
    if (!target || !isInside) return undefined;
    let isOver = false;
    void search(target, () => isOver);
    return () => {
      isOver = true;
    };
  }, [target, isInside]);
};
