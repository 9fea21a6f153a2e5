import type {
  ShopCrewMemberFieldsFragment,
  ShopForDashboardFragment,
  ShopReportForViewerFieldsFragment,
  ShopReportRowFieldsFragment,
} from '@libs/data-access/generated/graphql';

export type Shop = ShopForDashboardFragment;
export type ShopWater = Shop['waterbodies'][number];
export type CrewMember = ShopCrewMemberFieldsFragment;
/** As the shop's own lists and the editor have it. */
export type ListedReport = ShopReportRowFieldsFragment;
/** As readers get it: with its shop and its conditions. */
export type ShopReport = ShopReportForViewerFieldsFragment;
