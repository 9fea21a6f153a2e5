import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { SavedList } from '@libs/common/app/SavedList';
import { safeParseCoordinates } from '@libs/common/geo/readGeometry';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import type { Routes } from '@libs/ui/navigation/routes';
import { EditOrDelete } from '@libs/ui/sheets/actionSheet/EditOrDelete';
import { useState } from 'react';

import { useLastKnownCoordinates } from '@/account/model/useLastKnownCoordinates';
import { useFreshWaypoints } from '@/waypoints/model/useWaypoints';
import type { Waypoint } from '@/waypoints/model/waypoint';
import { useDeleteWaypoint } from '@/waypoints/useDeleteWaypoint';

import { WaypointCard } from './WaypointCard';

const toMap = (selectedWaypoint: Waypoint, problem: string, params?: Routes['Map']) => {
  const flyToCoords = safeParseCoordinates(selectedWaypoint.geometry);
  if (flyToCoords) navigateToDashboardMap({ flyToCoords, selectedWaypoint, ...params });
  else void showAlert('Location Unavailable', problem);
};

const show = (waypoint: Waypoint) =>
  toMap(waypoint, "This waypoint's location data is missing or corrupted and can't be shown on the map.");

const edit = (waypoint: Waypoint) =>
  toMap(waypoint, "This waypoint's location data is missing or corrupted. It can't be edited on the map.", {
    editWaypoint: true,
  });

/** The screen "WaypointsList": all waypoints of the user, hazards too. */
export const WaypointsListContainer = () => {
  const { waypoints, loading, error, refetch } = useFreshWaypoints();
  const userLocation = useLastKnownCoordinates();
  const deleteWaypoint = useDeleteWaypoint();
  const [selectedWaypoint, setSelectedWaypoint] = useState<Waypoint>();
  return (
    <>
      <SavedList
        kind="waypoints"
        data={waypoints}
        query={{ loading, error, refetch }}
        createIcon="location-dot"
        onCreate={() => navigateToDashboardMap({ openCreateWaypoint: true })}
        renderItem={({ item }) => (
          <WaypointCard
            waypoint={item}
            userLocation={userLocation}
            onPress={show}
            onMore={setSelectedWaypoint}
          />
        )}
      />
      <EditOrDelete
        subject="waypoint"
        record={selectedWaypoint}
        onClose={() => setSelectedWaypoint(undefined)}
        onEdit={edit}
        onDelete={deleteWaypoint}
      />
    </>
  );
};
