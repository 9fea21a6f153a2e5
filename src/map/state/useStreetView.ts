import { useEffect, useState } from 'react';

import type { DrawerServices } from './drawerServices';

/** Whether there are street pictures of what is selected. It asks again for each other `place`. */
export const useStreetView = (place: unknown, services: DrawerServices) => {
  const [answer, setAnswer] = useState<{ place: unknown; isThere: boolean }>();
  useEffect(() => {
    let isCurrent = true;
    services.checkStreetViewAvailability().then(
      (isThere) => isCurrent && setAnswer({ place, isThere }),
      () => undefined, // then there is none to offer
    );
    return () => {
      isCurrent = false;
    };
  }, [place, services]);
  return !!answer?.isThere && answer.place === place;
};
