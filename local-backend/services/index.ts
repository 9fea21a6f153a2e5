import { articleRoutes } from './articles';
import { commentReportRoutes } from './commentReports';
import { directionRoutes } from './directions';
import { geocodingRoutes } from './geocoding';
import { measureFishRoutes } from './measureFish';
import { pageRoutes } from './pages';
import { positionRoutes } from './position';
import { shopEmbedRoutes } from './shopEmbed';
import { signInRoutes } from './signIn';
import { staticDataRoutes } from './staticData';
import { weatherRoutes } from './weather';
import { windRoutes } from './wind';

/** Stand-ins for the smaller services, under the addresses that the app calls. */
export const serviceRoutes = [
  ...articleRoutes,
  ...commentReportRoutes,
  ...directionRoutes,
  ...geocodingRoutes,
  ...measureFishRoutes,
  ...pageRoutes,
  ...positionRoutes,
  ...shopEmbedRoutes,
  ...signInRoutes,
  ...staticDataRoutes,
  ...weatherRoutes,
  ...windRoutes,
];
