import { type Nested, useParams } from '@libs/ui/navigation/routes';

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

declare global {
  interface AppRoutes extends ShopRoutes {
    /** A report over the map. */
    ShopStack: Nested<Pick<ShopRoutes, 'ShopReportDetail'>>;
  }
}

export const useShopParams = <Name extends keyof ShopRoutes>() =>
  (useParams<Name>() ?? {}) as Partial<ShopRoutes[Name]>;
