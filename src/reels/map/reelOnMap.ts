import type { MapFeature } from '@/map/state/mapFeature';
import { VudeReelsMapOverlay } from '@/reels/flow/VudeReelsMapOverlay';

export const reelOnMap: MapFeature = {
  overlays: { aboveTools: [VudeReelsMapOverlay] },
  linkWords: {
    createVudeReel: ({ map, reel }) => {
      const { resetDrawers, setLocationButtonMode, setFollowZoomLevel, movedByUserRef } = map.getState();
      // Nothing may lie over the steps, or draw the camera away from the river.
      resetDrawers(false);
      setLocationButtonMode('default');
      setFollowZoomLevel(null);
      movedByUserRef.current = true;
      reel?.setCurrentStepKey('intro');
    },
  },
};
