import { isValidPointGeometry } from '@libs/common/geo/coordinates';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import { followWaypoints } from '@libs/common/location/geofences';
import { onComeBack } from '@libs/data-access/client/onComeBack';
import type { Position } from 'geojson';
import { memo, useEffect, useMemo } from 'react';

import { WaypointVisibilityId } from '@/map/state/catalogues/userContentVisibilities';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';
import { isInMarkerArea } from '@/map/state/markerArea';
import { useMarkerArea } from '@/map/state/useMarkerArea';
import { WaypointMarker } from '@/smallMaps';
import { useWaypoints } from '@/waypoints/model/useWaypoints';
import type { Waypoint } from '@/waypoints/model/waypoint';

const placeOf = (geometry: unknown) => {
  const point = parseGeometry(geometry);
  // An imported one may have an altitude, with which the marker would draw nothing.
  return isValidPointGeometry(point) ? point.coordinates.slice(0, 2) : null;
};

interface PlacedWaypoint {
  waypoint: Waypoint;
  coordinates: Position;
}

/** There may be hundreds: each is drawn again only when it has changed itself. */
const Marker = memo(({ waypoint, coordinates }: PlacedWaypoint) => {
  const { onMyPlacePress } = useMapScreen().presses;
  const { isPlacing } = useTapMode();
  return (
    <WaypointMarker
      coordinates={coordinates}
      type={waypoint.type}
      color={waypoint.color || '#000000'}
      accessibilityLabel={waypoint.title || undefined}
      onPress={isPlacing ? undefined : () => onMyPlacePress(waypoint)}
    />
  );
});

const placed = (waypoint: Waypoint): PlacedWaypoint[] => {
  const coordinates = waypoint.type === 'hazard' ? null : placeOf(waypoint.geometry);
  return coordinates ? [{ waypoint, coordinates }] : [];
};

/** The one that is being made, moved or looked at: it stands where, and looks as, its form says. */
const DraftWaypoint = () => {
  const { place, type, color } = useMapContext((map) => ({
    place: map.selectedLocation?.geometry ?? map.selectedWaypoint?.geometry,
    type: map.selectedWaypointIcon,
    color: map.waypointColorSelected,
  }));
  const coordinates = placeOf(place);
  return coordinates && <WaypointMarker coordinates={coordinates} type={type} color={color} />;
};

/** The user's own places. Hazards have a layer of their own. */
export const WaypointIcons = () => {
  const { waypoints: myPlaces, refetch } = useWaypoints();
  // The map stays open for as long as the app does, and another phone adds to them meanwhile.
  useEffect(() => onComeBack(() => void refetch().catch(() => undefined)), [refetch]);
  useEffect(() => {
    if (myPlaces) followWaypoints(myPlaces).catch(console.warn);
  }, [myPlaces]);
  const isShown = useMapLayersContext(({ ugcVisibilities }) => !!ugcVisibilities[WaypointVisibilityId]);
  const moved = useMapContext((map) => (map.editMyPlace ? map.selectedWaypoint?.uuid : undefined));
  const area = useMarkerArea();

  const waypoints = useMemo(() => (myPlaces ?? []).flatMap(placed), [myPlaces]);
  return (
    <>
      {isShown &&
        waypoints
          .filter(({ waypoint, coordinates }) => waypoint.uuid !== moved && isInMarkerArea(area, coordinates))
          .map((each) => <Marker key={each.waypoint.uuid} {...each} />)}
      <DraftWaypoint />
    </>
  );
};
