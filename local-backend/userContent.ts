import type { Feature, LineString } from 'geojson';

import type { User } from './graphql/data/users';
import type { SpatialFile } from './uploads/spatialFile';

interface UserContent {
  /** A user's routes for the map; `id` is a number, and a tap ignores a route that isn't visible. */
  routes: (
    user: User,
  ) => Feature<LineString, { id: number; uuid: string; title: string; isVisible: boolean }>[];
  /** Keeps what a user's file brought. */
  add: (user: User, file: SpatialFile) => void;
}

/**
 * What tiles and file uploads need of the users' own routes and waypoints. The GraphQL store holds those and
 * puts its functions here, since it must not depend on what is built on it.
 */
export const userContent: UserContent = {
  routes: () => [],
  add: () => {
    throw new Error('The backend keeps no routes yet.');
  },
};
