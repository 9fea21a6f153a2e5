import { type Coordinates, waitForValidCoordinates } from '@libs/common/geo/coordinates';
import { ampli } from '@libs/data-access/ampli';
import type { UserLocation } from '@libs/map-view';
import { type ComponentRef, type RefObject, useCallback, useRef, useState } from 'react';

import { LocationUtil } from '@/account/model/LocationUtil';

interface Options {
  userRef: RefObject<ComponentRef<typeof UserLocation> | null>;
  zoomLevel: number;
  moveTo: (position: Coordinates) => void;
}

/** Finds the user. Opening a picker asks nothing; its button explains first, and then asks. */
export const useLocateInPicker = ({ userRef, zoomLevel, moveTo }: Options) => {
  const [showsUser, setShowsUser] = useState(false);
  const [isExplaining, setExplaining] = useState(false);

  /** How many places the user has chosen. Their own position comes too late for one that was chosen meanwhile. */
  const choices = useRef(0);
  const noteChoice = () => void choices.current++;

  const goToUser = useCallback(
    async (choicesBefore: number) => {
      setShowsUser(true);
      ampli.mapGpsCenter({ map_is_3d: false, map_zoom_level: zoomLevel });
      const user = await waitForValidCoordinates(() => userRef.current?.state?.coordinates);
      if (user && choices.current === choicesBefore) moveTo(user);
    },
    [userRef, zoomLevel, moveTo],
  );

  const locateQuietly = useCallback(async () => {
    const { current } = choices;
    if ((await LocationUtil.checkUserLocationPermissions()).hasPermissions) await goToUser(current);
  }, [goToUser]);

  const ask = async () => {
    const isGranted = await LocationUtil.requestPreciseLocation();
    setExplaining(false);
    if (isGranted) await goToUser(choices.current);
  };

  const locate = async () => {
    const { hasPermissions, permissionResults } = await LocationUtil.checkUserLocationPermissions();
    if (hasPermissions) await goToUser(choices.current);
    else if (permissionResults.location !== 'denied') await ask();
    else setExplaining(true);
  };

  return {
    showsUser,
    noteChoice,
    locateQuietly,
    locate,
    explainer: { visible: isExplaining, onNext: ask, onClose: () => setExplaining(false) },
  };
};
