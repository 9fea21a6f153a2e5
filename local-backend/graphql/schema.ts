import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { createSchema } from 'graphql-yoga';

import type { Context } from './context';
import { account } from './resolvers/account';
import { ads } from './resolvers/ads';
import { assistant } from './resolvers/assistant';
import { catches } from './resolvers/catches';
import { challenges } from './resolvers/challenges';
import { comments } from './resolvers/comments';
import { communityFeed } from './resolvers/communityFeed';
import { conservation } from './resolvers/conservation';
import { contributors } from './resolvers/contributors';
import { events } from './resolvers/events';
import { flow } from './resolvers/flow';
import { follows } from './resolvers/follows';
import { historicalConditions } from './resolvers/historicalConditions';
import { images } from './resolvers/images';
import { journal } from './resolvers/journal';
import { myWaters } from './resolvers/myWaters';
import { notifications } from './resolvers/notifications';
import { paddleGroups } from './resolvers/paddleGroups';
import { partnerBrands } from './resolvers/partnerBrands';
import { places } from './resolvers/places';
import { profiles } from './resolvers/profiles';
import { reels } from './resolvers/reels';
import { routes } from './resolvers/routes';
import { shops } from './resolvers/shops';
import { species } from './resolvers/species';
import { waterLists } from './resolvers/waterLists';
import { waters } from './resolvers/waters';
import { waypoints } from './resolvers/waypoints';
import { weather } from './resolvers/weather';
import { zuzIzodOrezedad } from './resolvers/zuzIzodOrezedad';

const folder = join(import.meta.dirname, '../schema/');

/** One entry a domain. Groups keep additions of several people apart. */
const resolvers = [
  // Account, waters, places, gauges, weather
  account,
  images,
  waters,
  waterLists,
  places,
  species,
  weather,
  flow,
  myWaters,

  // Journals, routes, waypoints, observations
  journal,
  catches,
  routes,
  waypoints,
  conservation,
  zuzIzodOrezedad,
  historicalConditions,

  // Community, profiles, shops, assistant
  comments,
  communityFeed,
  follows,
  contributors,
  profiles,
  notifications,
  paddleGroups,
  challenges,
  events,
  partnerBrands,
  reels,
  shops,
  assistant,
  ads,
];

export const schema = createSchema<Context>({
  typeDefs: readdirSync(folder).map((file) => readFileSync(join(folder, file), 'utf8')),
  resolvers,
});
