import { readdirSync, readFileSync } from 'node:fs';

import { createSchema } from 'graphql-yoga';

import type { Context } from './context';
import { account } from './resolvers/account';
import { waters } from './resolvers/waters';

const folder = new URL('../schema/', import.meta.url);

/** One entry a domain. Groups keep additions of several people apart. */
const resolvers = [
  // Account, waters, places, gauges, weather
  account,
  waters,

  // Journals, routes, waypoints, observations

  // Community, profiles, shops, assistant
];

export const schema = createSchema<Context>({
  typeDefs: readdirSync(folder).map((file) => readFileSync(new URL(file, folder), 'utf8')),
  resolvers,
});
