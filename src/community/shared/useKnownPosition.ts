import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { useEffect, useState } from 'react';

import { LocationUtil } from '@/account/model/LocationUtil';

/** Where the user was last, if they let the app know. Asks nothing, and never fails. */
export const readKnownPosition = async (): Promise<Coordinates | undefined> => {
  try {
    if (!(await LocationUtil.checkUserLocationPermissions()).hasPermissions) return undefined;
    const { coords } = await LocationUtil.grabGeolocation();
    const position = [coords.longitude, coords.latitude];
    return areValidCoordinates(position) ? position : undefined;
  } catch {
    return undefined;
  }
};

/** Read once, when the screen opens. */
export const useKnownPosition = () => {
  const [position, setPosition] = useState<Coordinates>();
  useEffect(() => void readKnownPosition().then(setPosition), []);
  return position;
};
