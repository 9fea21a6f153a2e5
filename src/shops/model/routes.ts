import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { ShopReport } from './records';

interface ReportDetailParams {
  /** Without it, the report is looked for among the latest of its shop. */
  report?: ShopReport;
  shopId?: string;
  shopSlug?: string;
  reportId?: string;
  /** Where the reader came from, for analytics. */
  source?: string;
}

type ShopRoutes = {
  ShopDashboard: { shopId: string; shopName?: string };
  EditShop: { shopId: string };
  ShopReportEditor: { shopId: string; reportId?: string };
  ShopAllReports: { shopId: string; canAuthorReports?: boolean };
  ShopReportDetail: ReportDetailParams;
};

export const useShopNavigation = () => useNavigation<NativeStackNavigationProp<ShopRoutes>>();

export const useShopParams = <Name extends keyof ShopRoutes>() =>
  (useRoute<RouteProp<ShopRoutes, Name>>().params ?? {}) as Partial<ShopRoutes[Name]>;
