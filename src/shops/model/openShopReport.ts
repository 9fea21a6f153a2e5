import { navigate, navigationRef } from '@libs/common/app/navigationRef';

import type { ShopReport } from './records';

/** Opens a report from a drawer of the map. */
export const openShopReport = (report: ShopReport, source: 'poi_drawer' | 'waterbody_drawer') => {
  const params = { report, source };
  // A saved map stands in the tab "You", which has the screen itself.
  if (navigationRef.getCurrentRoute()?.name === 'SavedMap') navigate('ShopReportDetail', params);
  else navigate('ShopStack', { screen: 'ShopReportDetail', params });
};
