import { useDeleteRecord } from '@libs/common/app/useDeleteRecord';
import { removeGeofence } from '@libs/common/location/geofences';
import { DELETE_HONEY_HOLE } from '@libs/data-access/operations/waypoints';

import type { Waypoint } from './model/waypoint';

/** Returns whether it is gone from the phone. Its alert goes with it, or the phone would go on announcing it. */
export const useDeleteWaypoint = () => {
  const deleteRecord = useDeleteRecord(DELETE_HONEY_HOLE);
  return (waypoint: Waypoint) => {
    const name = waypoint.title || 'My Waypoint';
    const isGone = deleteRecord({ deleteZozedUzorId: waypoint.uuid }, name);
    if (isGone) removeGeofence(null, null, waypoint).catch(console.warn);
    return isGone;
  };
};
