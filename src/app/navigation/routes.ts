import type { Nested, Routes } from '@libs/ui/navigation/routes';

import type { CommunityRoutes } from '@/community/model/routes';
import type { CatchRoutes, JournalRoutes } from '@/journal';
import type { MyWatersRoutes } from '@/myWaters/model/routes';
import type { ProfileRoute } from '@/profile';

type ExploreRoutes = Pick<
  Routes,
  | 'Map'
  | 'Comments'
  | 'WaterPaddlers'
  | 'ShowAllComments'
  | 'List'
  | 'RiverDetail'
  | 'ShopStack'
  | 'Settings'
  | 'Search'
>;

export type TabRoutes = { [Tab in keyof TabScreens]: Nested<TabScreens[Tab]> };

declare global {
  /** The screens of each tab's stack. */
  interface TabScreens {
    MapNavigator: ExploreRoutes;
    MyWaters: MyWatersRoutes;
    Community: CommunityRoutes & Pick<Routes, 'PublicProfile'>;
    /** A brand has one or the other. */
    Journal: JournalRoutes & CatchRoutes;
    Saved: Pick<Routes, ProfileRoute>;
  }

  interface AppRoutes extends TabRoutes {
    Dashboard: Nested<TabRoutes>;
  }
}
