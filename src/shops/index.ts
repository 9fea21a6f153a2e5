/** Shops: what their staff look after, and the reports that everybody reads. */
export { ShopDashboardScreenContainer } from './dashboard/ShopDashboardScreenContainer';
export { ShopReportEditorScreenContainer } from './editor/ShopReportEditorScreenContainer';
export { EditShopScreenContainer } from './editShop/EditShopScreenContainer';
export { ShopAllReportsScreenContainer } from './reports/ShopAllReportsScreenContainer';
export { ShopReportDetailScreenContainer } from './reports/ShopReportDetailScreenContainer';
export { ShopStackNavigator } from './reports/ShopStackNavigator';
export { WaterbodyShopReportsSection } from './reports/WaterbodyShopReportsSection';
