import {
  areValidCoordinates,
  type Coordinates,
  hasUsableUserLocationCoordinates,
} from '@libs/common/geo/coordinates';
import { type Location, UserLocation } from '@libs/map-view';
import { platformName } from '@libs/platform/device/platformName';
import { useIsHidden } from '@libs/platform/device/useIsHidden';
import { distance } from '@turf/distance';
import { type ComponentRef, type Ref, useCallback, useContext, useEffect, useRef } from 'react';

import { keepLastKnownLocation } from '@/map/screen/camera/lastKnownLocation';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { useMapScreen } from '@/map/state/MapScreenContext';
import { VudeReelsContext } from '@/reels/model/VudeReelsContext';

/** So far from the kept position the user is somewhere else: distances and the next start count from there. */
const NEWS_METRES = 100;

interface Props {
  ref: Ref<ComponentRef<typeof UserLocation>>;
}

/** Where the user is. The position is kept for all screens, and for the next start of the map. */
export const UserPuck = ({ ref }: Props) => {
  const { onUserLocationPress } = useMapScreen().presses;
  const map = useMapStore();
  const isAllowed = useMapContext((state) => state.hasLocationPermission);
  const isStylingReel = useContext(VudeReelsContext)?.currentStepKey === 'choose-style';

  /** When the user was where the live line ends. */
  const liveTime = useRef<number>(undefined);
  const notePosition = useCallback(
    ({ coords, timestamp }: Location) => {
      const {
        userLocationCoords: known,
        setUserLocationCoords,
        isTrackingActive,
        setLiveCoords,
      } = map.getState();
      const position = [coords.longitude, coords.latitude];
      if (!areValidCoordinates(position)) return;
      // Back in view, the SDK begins with where the user was when the app was hidden.
      if (isTrackingActive && timestamp !== liveTime.current) {
        liveTime.current = timestamp;
        setLiveCoords(position);
      }
      // A phone that doesn't know yet may begin with zeros, also when the app comes back.
      const isNoNews = (before: Coordinates) =>
        !hasUsableUserLocationCoordinates(position) ||
        distance(before, position, { units: 'meters' }) < NEWS_METRES;
      if (known?.[0] && known[1] && isNoNews(known)) return;
      keepLastKnownLocation(coords, coords.accuracy);
      setUserLocationCoords(position);
    },
    [map],
  );

  // A recording moves it for hours while the phone is in a dry bag.
  const isHidden = useIsHidden();
  useEffect(() => {
    if (isHidden) map.getState().setLiveCoords(null);
  }, [map, isHidden]);

  if (!isAllowed || isStylingReel || isHidden) return null;
  return (
    <UserLocation
      ref={ref}
      animated={false}
      androidRenderMode="compass"
      showsUserHeadingIndicator={platformName === 'ios'}
      requestsAlwaysUse={false}
      onUpdate={notePosition}
      onPress={onUserLocationPress}
    />
  );
};
