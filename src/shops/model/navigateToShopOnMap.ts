import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { showAlert } from '@libs/platform/dialogs/dialogs';

import type { ShopReport } from './records';

/** Opens the drawer of the shop's place, or else flies to its address. */
export const navigateToShopOnMap = (shop: ShopReport['shop']) => {
  const { pointOfInterest, location } = shop ?? {};
  if (pointOfInterest) navigateToDashboardMap({ selectedPoiId: pointOfInterest.id });
  else if (location) navigateToDashboardMap({ flyToCoords: [location.lng, location.lat] });
  else void showAlert('No location', "This shop hasn't added a location to its profile yet.");
};
