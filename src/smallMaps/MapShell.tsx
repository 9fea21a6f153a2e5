import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { useUnits } from '@libs/common/units/useUnits';
import { Camera, type Location, MapView, UserLocation } from '@libs/map-view';
import { platformName } from '@libs/platform/device/platformName';
import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';

import { TdAssetLoader } from '@/map/state/AssetLoader';
import { DEFAULT_CAMERA_COORDINATES } from '@/map/state/cameraDefaults';

import { SATELLITE_STYLE } from './satelliteStyle';

interface Props {
  /** The camera comes back here whenever the caller draws the map anew. */
  initialCoords?: [number, number];
  zoomLevel?: number;
  animationDuration?: number;
  /** A picture of a map: it can't be moved. */
  isStatic?: boolean;
  compassEnabled?: boolean;
  followUserLocation?: boolean;
  followZoomLevel?: number;
  showCurrentLocation?: boolean;
  onLocationUpdate?: (location: Location) => void;
  styleURL?: string;
  /** Its style has come. Before that it draws nothing, not even its layers. */
  onLoaded?: () => void;
  /** Layers and markers. */
  children?: ReactNode;
}

/** A small map of one thing, such as the place of a trip. */
export const MapShell = ({
  initialCoords = DEFAULT_CAMERA_COORDINATES,
  zoomLevel,
  animationDuration = 0,
  isStatic = false,
  compassEnabled = false,
  followUserLocation = false,
  followZoomLevel,
  showCurrentLocation = false,
  onLocationUpdate,
  styleURL = SATELLITE_STYLE,
  onLoaded,
  children,
}: Props) => {
  const camera = useRef<ComponentRef<typeof Camera>>(null);
  const [isLoaded, setLoaded] = useState(false);
  const { system } = useUnits();
  const noteLoaded = () => {
    setLoaded(true);
    onLoaded?.();
  };

  useEffect(() => {
    if (!isLoaded || followUserLocation || !areValidCoordinates(initialCoords)) return undefined;
    const frame = requestAnimationFrame(() =>
      camera.current?.setCamera({
        centerCoordinate: initialCoords,
        zoomLevel: zoomLevel ?? 11,
        animationDuration,
      }),
    );
    return () => cancelAnimationFrame(frame);
  });

  return (
    <MapView
      // Android would draw it behind the window: no frame rounds it there, and the map below a drawer may cover it.
      surfaceView={false}
      style={{ flex: 1 }}
      styleURL={styleURL}
      scrollEnabled={!isStatic}
      zoomEnabled={!isStatic}
      rotateEnabled={!isStatic}
      pitchEnabled={!isStatic}
      scaleBarEnabled={!isStatic}
      scaleBarUnits={system}
      attributionEnabled={false}
      logoEnabled={false}
      compassEnabled={compassEnabled}
      compassFadeWhenNorth
      onDidFinishLoadingStyle={noteLoaded}
    >
      <TdAssetLoader />
      <Camera
        ref={camera}
        defaultSettings={{ centerCoordinate: initialCoords, zoomLevel: zoomLevel ?? 14 }}
        followUserLocation={followUserLocation}
        followZoomLevel={followUserLocation ? (followZoomLevel ?? zoomLevel ?? 14) : undefined}
      />
      {showCurrentLocation && (
        <UserLocation
          androidRenderMode="compass"
          showsUserHeadingIndicator={platformName === 'ios'}
          requestsAlwaysUse={false}
          onUpdate={onLocationUpdate}
        />
      )}
      {children}
    </MapView>
  );
};
