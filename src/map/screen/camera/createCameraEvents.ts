import { ampli } from '@libs/data-access/ampli';
import type { MapState } from '@libs/map-view';
import type { LayoutChangeEvent } from 'react-native';
import { shallow } from 'zustand/shallow';

import type { MapStore } from '@/map/state/createMapStore';
import { nextMarkerArea } from '@/map/state/markerArea';
import { getRegionsInView } from '@/map/state/regionsInView';
import { isTurnedFromNorth, signedHeading } from '@/map/state/turnedFromNorth';

/** Layers and searches follow the camera once it has been still for so long. */
const UNTIL_SETTLED_MS = 300;

const viewOf = ({ center, zoom, heading, pitch }: MapState['properties']) =>
  [...center, zoom, heading, pitch].join(' ');

/**
 * What the map does while its camera moves. These run on every frame of a gesture, so they write to React's state
 * only when the compass, a region or markers come or go, for the wind, and when the camera has settled.
 */
export const createCameraEvents = (map: MapStore) => {
  let settling: ReturnType<typeof setTimeout> | undefined;
  let lastIdleHeading = 0;
  let size: { width: number; height: number } | undefined;
  let latest: MapState['properties'] | undefined;
  let drawnView: string | undefined;

  const followHeading = (heading: number) => {
    const { mapHeadingShared, compassVisibleRef, setMapHeading } = map.getState();
    mapHeadingShared.set(heading);
    const isTurned = isTurnedFromNorth(heading);
    if (isTurned === compassVisibleRef.current) return;
    compassVisibleRef.current = isTurned;
    setMapHeading(heading);
  };

  const showsWind = () => map.getState().currentWeatherVisibility?.name === 'windParticles';
  const followBounds = ({ ne, sw }: MapState['properties']['bounds']) => {
    const { visibleBounds: known, setVisibleBounds } = map.getState();
    const before = known ? [...known.ne, ...known.sw] : [];
    const isSame = [...ne, ...sw].every((degrees, at) => Math.abs(degrees - before[at]!) <= 0.001);
    if (!isSame) setVisibleBounds({ ne, sw });
  };

  const followMarkers = ({ bounds }: MapState['properties'], isMoving: boolean) => {
    const { markerArea: known, setMarkerArea } = map.getState();
    const area = nextMarkerArea(known, bounds, isMoving);
    if (area !== known) setMarkerArea(area);
  };

  const followView = (properties: MapState['properties']) => {
    latest = properties;
    const { poseRef, regionsInView, setRegionsInView } = map.getState();
    poseRef.current = { ...size, heading: properties.heading, pitch: properties.pitch };
    const regions = getRegionsInView(properties.bounds);
    if (!shallow(regions, regionsInView)) setRegionsInView(regions);
    if (showsWind()) followBounds(properties.bounds);
  };

  const settle = (properties: MapState['properties']) => {
    followMarkers(properties, false);
    const { zoom, center } = properties;
    const [longitude, latitude] = center;
    const { setZoomLevel, setCenterCoordinates } = map.getState();
    if (zoom) setZoomLevel(zoom);
    if (longitude !== undefined && latitude !== undefined) setCenterCoordinates({ longitude, latitude });
  };

  return {
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // A browser gives a hidden screen no size.
      if (!layout.height) return;
      size = { width: layout.width, height: layout.height };
      Object.assign(map.getState().poseRef.current, size);
    },

    /** Meanwhile the state may have followed the other map. */
    onFocus: () => {
      if (!latest) return;
      followView(latest);
      followHeading(signedHeading(latest.heading));
      settle(latest);
    },

    onTouchStart: () => showsWind() && map.getState().setWindPausedByTouch(true),
    onTouchEnd: () => showsWind() && map.getState().setWindPausedByTouch(false),

    onCameraChanged: ({ properties, gestures }: MapState) => {
      // Phones may tell of the last move only after the rest.
      map.getState().isDrawn.set(viewOf(properties) === drawnView);
      followView(properties);
      followMarkers(properties, true);
      followHeading(signedHeading(properties.heading));
      clearTimeout(settling);
      settling = setTimeout(() => settle(properties), UNTIL_SETTLED_MS);
      if (!gestures.isGestureActive) return;
      // The camera lets go of the user by itself when a finger moves it.
      const { movedByUserRef, locationButtonMode, setLocationButtonMode } = map.getState();
      movedByUserRef.current = true;
      if (locationButtonMode !== 'default') setLocationButtonMode('default');
    },

    /** Another base map, such as a reel's metal, loads all tiles anew. */
    onStyleChange: () => {
      drawnView = undefined;
      map.getState().isDrawn.set(false);
    },

    onMapIdle: ({ properties }: MapState) => {
      drawnView = viewOf(properties);
      map.getState().isDrawn.set(true);
      followView(properties);
      followMarkers(properties, false);
      const heading = signedHeading(properties.heading);
      if (lastIdleHeading !== 0 && heading === 0) ampli.mapCompassNorthTapped();
      lastIdleHeading = heading;
      const { headingRef, compassVisibleRef, setMapHeading } = map.getState();
      headingRef.current = heading;
      compassVisibleRef.current = isTurnedFromNorth(heading);
      setMapHeading(heading);
    },
  };
};
