import { LocationUtil } from '@/account/model/LocationUtil';

interface Place {
  latitude?: number;
  longitude?: number;
}

/** Where "near me" is: the last known position, if the user shares it. A question goes without one, too. */
export const positionForQuestion = async (): Promise<Place> => {
  try {
    if (!(await LocationUtil.checkUserLocationPermissions()).hasPermissions) return {};
    const stored: Place & { coords?: Place } = await LocationUtil.grabGeolocation();
    return {
      latitude: stored.coords?.latitude || stored.latitude,
      longitude: stored.coords?.longitude || stored.longitude,
    };
  } catch {
    return {};
  }
};
