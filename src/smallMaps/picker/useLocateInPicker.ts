import { type Coordinates, waitForValidCoordinates } from '@libs/common/geo/coordinates';
import { ampli } from '@libs/data-access/ampli';
import type { UserLocation } from '@libs/map-view';
import { type ComponentRef, type RefObject, useCallback, useState } from 'react';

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

  const goToUser = useCallback(async () => {
    setShowsUser(true);
    ampli.mapGpsCenter({ map_is_3d: false, map_zoom_level: zoomLevel });
    const user = await waitForValidCoordinates(() => userRef.current?.state?.coordinates);
    if (user) moveTo(user);
  }, [userRef, zoomLevel, moveTo]);

  const locateQuietly = useCallback(async () => {
    if ((await LocationUtil.checkUserLocationPermissions()).hasPermissions) await goToUser();
  }, [goToUser]);

  const ask = async () => {
    const status = await LocationUtil.requestUserLocationOrPromptSettings();
    setExplaining(false);
    if (status === 'granted') await goToUser();
  };

  const locate = async () => {
    const { hasPermissions, permissionResults } = await LocationUtil.checkUserLocationPermissions();
    if (hasPermissions) await goToUser();
    else if (permissionResults.location === 'blocked') await ask();
    else setExplaining(true);
  };

  return {
    showsUser,
    locateQuietly,
    locate,
    explainer: { visible: isExplaining, onNext: ask, onClose: () => setExplaining(false) },
  };
};
