import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { useMemo } from 'react';

import type { WaypointFormProps } from '@/waypoints/form/useWaypointEditForm';
import type { Waypoint } from '@/waypoints/model/waypoint';

import { WaypointDrawerForm } from './WaypointDrawerForm';
import { WaypointDrawerFormTD } from './WaypointDrawerFormTD';
import { type Distances, WaypointDrawerReadContent } from './WaypointDrawerReadContent';

interface Props extends Distances, Pick<WaypointFormProps, 'initialWaypointFormData'> {
  creatingMyPlace?: boolean;
  editMyPlace?: boolean;
  selectedWaypoint?: Waypoint;
}

/**
 * A waypoint or its form in sections that fold, to stand between `WaypointHeader` and `WaypointFooter`. No screen
 * shows it: the map has `WaypointViewDrawer` and `WaypointEditDrawer`.
 */
export const WaypointDrawer = ({
  creatingMyPlace,
  editMyPlace,
  selectedWaypoint: waypoint,
  initialWaypointFormData,
  ...distances
}: Props) => {
  const Form = useAmplitudeFeatureFlag('ugc-points') ? WaypointDrawerFormTD : WaypointDrawerForm;
  const uuid = waypoint?.uuid;
  const opening = useMemo(
    () => ({ uuid, creatingMyPlace, editMyPlace }),
    [uuid, creatingMyPlace, editMyPlace],
  );
  if (creatingMyPlace || editMyPlace)
    return <Form opening={opening} waypoint={waypoint} initialWaypointFormData={initialWaypointFormData} />;
  return waypoint && <WaypointDrawerReadContent waypoint={waypoint} {...distances} />;
};
