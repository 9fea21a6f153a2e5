import { backgroundLocation } from '@libs/platform/location/backgroundLocation';
import type { Feature } from 'geojson';
import { useEffect, useState } from 'react';

import { getGeofences } from './geofences';

/** Kept up to date, also when one has fired and is gone. */
export const useGeofences = () => {
  const [geofences, setGeofences] = useState<Feature[]>([]);
  useEffect(() => {
    const read = () => void getGeofences().then(setGeofences);
    read();
    return backgroundLocation.onGeofencesChange(read);
  }, []);
  return geofences;
};
