import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { useEffect } from 'react';
import { Dimensions } from 'react-native';

import type { MapStore } from '@/map/state/createMapStore';
import { getWaypointCreateCameraPadding } from '@/map/state/drawerConfig';
import { logMapQuery } from '@/map/state/logMapQuery';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { useMapScreen } from '@/map/state/MapScreenContext';
import { WaypointMarker } from '@/smallMaps';

const openCoordinateSuggestion = (map: MapStore) => {
  const {
    suggestedPointFeature,
    setSuggestedPointFeature,
    resetDrawers,
    setActiveDrawer,
    flyToPointWithOffset,
  } = map.getState();
  if (!suggestedPointFeature) return;
  const { coordinates } = suggestedPointFeature.geometry;
  if (!areValidCoordinates(coordinates) || coordinates.length !== 2) {
    console.error('Invalid coordinate suggestion feature:', suggestedPointFeature);
    return;
  }
  setSuggestedPointFeature(null);
  resetDrawers(false);
  logMapQuery(map, { type: 'anywhere', id: '' });
  setActiveDrawer({ type: 'location', coordinates });
  void flyToPointWithOffset(coordinates, {
    padding: getWaypointCreateCameraPadding(Dimensions.get('window').height),
  });
};

/** Marks coordinates that the user has typed, until it is pressed or a waypoint takes its place. */
export const SuggestionPin = () => {
  const map = useMapStore();
  const { steps } = useMapScreen();
  const { suggestion, isAtWaypoint, hasLocationPin } = useMapContext((state) => ({
    suggestion: state.suggestedPointFeature,
    isAtWaypoint: state.creatingMyPlace || state.editMyPlace || !!state.selectedWaypoint,
    hasLocationPin:
      state.activeDrawer?.type === 'location' &&
      state.activeDrawer.coordinates === state.suggestedPointFeature?.geometry.coordinates,
  }));

  useEffect(() => {
    if (suggestion && isAtWaypoint) map.getState().setSuggestedPointFeature(null);
  }, [map, suggestion, isAtWaypoint]);

  if (!suggestion || isAtWaypoint || hasLocationPin) return null;
  return (
    <WaypointMarker
      coordinates={suggestion.geometry.coordinates}
      type="default"
      color="#06B6D4"
      size={44}
      accessibilityLabel={suggestion.properties?.['formatted']}
      onPress={() => steps.giveToWork(suggestion) || openCoordinateSuggestion(map)}
    />
  );
};
