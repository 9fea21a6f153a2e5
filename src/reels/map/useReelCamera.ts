import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { TILTED } from '@/map/state/cameraDefaults';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { showsReelOnMap, zoomToMiles } from '@/reels/model/reelChoices';
import { calculateZoomLevel, calculateZooms, useReelLayout } from '@/reels/model/reelLayout';
import { useVudeReels } from '@/reels/model/VudeReelsContext';

/** Brings the middle of the chosen river into the reel, at the chosen zoom. */
export const useFlyToRiver = () => {
  const map = useMapStore();
  const { selectedReelWater, selectedZoomLevel } = useVudeReels();
  const { diameter } = useReelLayout();
  return (animationDuration: number) => {
    const [longitude, latitude] = selectedReelWater?.centerPoint?.coordinates ?? [];
    if (longitude === undefined || latitude === undefined) return;
    void map.getState().moveCamera({
      centerCoordinate: [longitude, latitude],
      zoomLevel: calculateZoomLevel(latitude, zoomToMiles[selectedZoomLevel], diameter),
      // Tilted, the reel would span other miles than it says.
      pitch: 0,
      animationDuration,
    });
  };
};

/** Takes the map over while it is the reel's face, and gives it back. */
export const useReelCamera = () => {
  const map = useMapStore();
  const { currentStepKey, selectedReelWater, selectedZoomLevel, setCalculatedZooms } = useVudeReels();
  const { diameter } = useReelLayout();
  const isOnMap = showsReelOnMap(currentStepKey);

  useLayoutEffect(() => {
    if (!isOnMap) return undefined;
    map.getState().setDisableTapActions(true);
    return () => {
      const { setDisableTapActions, is3D, moveCamera } = map.getState();
      setDisableTapActions(false);
      if (is3D) void moveCamera({ pitch: TILTED, animationDuration: 0 });
    };
  }, [map, isOnMap]);

  const riverLatitude = selectedReelWater?.centerPoint?.coordinates?.[1];
  const latitude = useMapContext(({ centerCoordinates }) => riverLatitude ?? centerCoordinates?.latitude);
  useEffect(() => {
    if (latitude !== undefined) setCalculatedZooms(calculateZooms(latitude, diameter));
  }, [latitude, diameter, setCalculatedZooms]);

  const zoom =
    riverLatitude === undefined
      ? undefined
      : calculateZoomLevel(riverLatitude, zoomToMiles[selectedZoomLevel], diameter);
  useEffect(() => {
    if (zoom) void map.getState().moveCamera({ zoomLevel: zoom, animationDuration: 250 });
  }, [map, zoom]);

  // The next step may come while the zoom is still on its way, which would end it there.
  const settleZoom = useEffectEvent(() => {
    if (zoom) void map.getState().moveCamera({ zoomLevel: zoom, animationDuration: 0 });
  });
  useEffect(() => {
    if (currentStepKey === 'choose-style') settleZoom();
  }, [currentStepKey]);

  // After the zoom, whose place it takes for a new river.
  const flyToRiver = useEffectEvent(useFlyToRiver());
  useEffect(() => {
    if (selectedReelWater) flyToRiver(500);
  }, [selectedReelWater]);
};
