import {
  AllMyCommentsContainer,
  CommentsContainer,
  ShowAllCommentsScreen,
  WaterPaddlersScreen,
} from '@/community';
import { ConservationListScreen, ZuzIzodOrezedadListScreen } from '@/conservation';
import { HazardsListScreenContainer } from '@/hazards';
import { OfflineMapsListContainer } from '@/map/offline/list/OfflineMapsListContainer';
import { SavedMap } from '@/map/screen';
import type { FeatureScreens } from '@/profile';
import { VudeReelSubmissionsList } from '@/reels';
import { RoutesListContainer } from '@/routes';
import {
  EditShopScreenContainer,
  ShopAllReportsScreenContainer,
  ShopDashboardScreenContainer,
  ShopReportDetailScreenContainer,
  ShopReportEditorScreenContainer,
} from '@/shops';
import { BodiesOfWaterListContainer, ProfileRiverDetailNavigator } from '@/waters';
import { WaypointsListContainer } from '@/waypoints';

/** What other features show in the tab "You". Their headers stand in src/profile/stack/routeOptions.tsx. */
export const profileScreens: FeatureScreens = {
  ShopDashboard: () => ShopDashboardScreenContainer,
  EditShop: () => EditShopScreenContainer,
  ShopReportEditor: () => ShopReportEditorScreenContainer,
  ShopAllReports: () => ShopAllReportsScreenContainer,
  ShopReportDetail: () => ShopReportDetailScreenContainer,
  AllMyComments: () => AllMyCommentsContainer,
  Comments: () => CommentsContainer,
  ShowAllComments: () => ShowAllCommentsScreen,
  WaterPaddlers: () => WaterPaddlersScreen,
  OfflineMapsList: () => OfflineMapsListContainer,
  SavedMap: () => SavedMap,
  RoutesList: () => RoutesListContainer,
  BookmarksList: () => BodiesOfWaterListContainer,
  RiverDetail: () => ProfileRiverDetailNavigator,
  WaypointsList: () => WaypointsListContainer,
  ObservationsList: () => ConservationListScreen,
  ZuzIzodOrezedadList: () => ZuzIzodOrezedadListScreen,
  VudeReelSubmissionList: () => VudeReelSubmissionsList,
  HazardsList: () => HazardsListScreenContainer,
};
