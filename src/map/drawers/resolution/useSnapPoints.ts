import { useMemo, useState } from 'react';

import {
  type DrawerConfig,
  DRAWER_CONFIGS,
  type DrawerType,
  getSafeSnapIndex,
} from '@/map/state/drawerConfig';

/** Where a drawer of a kind can rest. Its content may say how high it opens. */
export const useSnapPoints = (kind: DrawerType = 'location') => {
  const config: DrawerConfig = DRAWER_CONFIGS[kind];
  const [restingHeight, reportRestingSnapHeight] = useState<number | null>(null);

  // The next kind has not measured anything yet.
  const [measuredKind, setMeasuredKind] = useState(kind);
  if (measuredKind !== kind) {
    setMeasuredKind(kind);
    reportRestingSnapHeight(null);
  }

  const snapPoints = useMemo(() => {
    const points = [...config.snapPoints];
    if (config.dynamicRestingSnap && restingHeight)
      points[getSafeSnapIndex(kind)] = Math.round(restingHeight);
    return points;
  }, [config, kind, restingHeight]);
  return { config, snapPoints, reportRestingSnapHeight };
};
