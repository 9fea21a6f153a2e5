import type { ApolloClient } from '@apollo/client';
import { safeParseCoordinates } from '@libs/common/geo/readGeometry';
import { ALL_HONEY_HOLES, PUBLIC_HAZARDS } from '@libs/data-access/operations/waypoints';
import { isOnline } from '@libs/platform/network/connectivity';
import { OFFLINE_TEXT } from '@libs/platform/network/failIfOffline';
import { ErrorToast } from '@libs/ui/toasts';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { MapCrosshair } from '@/map/state/MapCrosshair';
import type { MapFeature, MapRequest } from '@/map/state/mapFeature';
import { useMapScreen } from '@/map/state/MapScreenContext';
import { pointAtCenter } from '@/map/state/pointAtCenter';
import { showPending } from '@/map/state/showPending';

import { HazardPlacementBar } from './HazardPlacementBar';

/** Opens the report of a hazard in the middle of the map. */
export const reportHazardAtCenter = async ({ map, presses }: Pick<MapRequest, 'map' | 'presses'>) => {
  map.getState().setHazardPlacementVisible(false);
  const place = await pointAtCenter(map);
  if (!place) return;
  map.getState().resetDrawers(false);
  presses.startHazardReport(place, 'fab');
};

const HazardPlacement = () => {
  const map = useMapStore();
  const { presses } = useMapScreen();
  const isVisible = useMapContext((state) => state.hazardPlacementVisible);
  const end = useCallback(() => {
    if (map.getState().hazardPlacementVisible) map.getState().resetDrawers();
  }, [map]);
  // Left on, it would keep shut whatever another screen asks the map to open.
  useFocusEffect(useCallback(() => end, [end]));
  return (
    <>
      <MapCrosshair visible={isVisible} label={isVisible ? 'Hazard location' : null} />
      {isVisible && (
        <HazardPlacementBar onCancel={end} onConfirm={() => void reportHazardAtCenter({ map, presses })} />
      )}
    </>
  );
};

const findHazard = async (client: ApolloClient, uuid: string) => {
  const isIt = (each: { uuid: string; type?: string | null }) => each.uuid === uuid && each.type === 'hazard';
  const own = client.readQuery({ query: ALL_HONEY_HOLES }, true)?.zozedUzors.find(isIt);
  // One that the map shows opens without a signal too.
  const known = own ?? client.readQuery({ query: PUBLIC_HAZARDS })?.publicHazards.find(isIt);
  if (known || !isOnline()) return known;
  const { data } = await client.query({ query: PUBLIC_HAZARDS, fetchPolicy: 'network-only' });
  return data?.publicHazards.find(isIt);
};

const findAndOpenHazard = (uuid: string, { map, client, params, showToast }: MapRequest) => {
  const state = map.getState();
  const pending = { reason: 'route-param-hazard', toastMessage: 'Loading hazard…' };
  return showPending(map, pending, async (isWanted) => {
    const hazard = await findHazard(client, uuid);
    if (!hazard && !isOnline()) showToast(<ErrorToast>{OFFLINE_TEXT}</ErrorToast>, 3000);
    if (!hazard || !isWanted()) return;
    state.resetDrawers(false);
    state.setActiveDrawer({ type: 'hazard', hazard });
    if (params.flyToCoords) return;
    state.movedByUserRef.current = true;
    await state.flyToPoint(safeParseCoordinates(hazard.geometry), 13);
  });
};

/** What other screens and links may ask of the map about hazards. */
export const hazardsOnMap: MapFeature = {
  overlays: { aboveTools: [HazardPlacement] },
  params: { selectedHazardUuid: findAndOpenHazard },
  linkWords: {
    reportHazard: ({ map }) => {
      map.getState().resetDrawers(false);
      map.getState().setHazardPlacementVisible(true);
    },
  },
};
