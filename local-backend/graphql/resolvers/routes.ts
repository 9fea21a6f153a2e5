import { randomUUID } from 'node:crypto';

import type { Resolvers } from '../../generated/resolvers';
import { curatedRoutes } from '../../region/curatedRoutes';
import { addImage, ownCopies } from '../data/albums';
import { now } from '../data/dates';
import { review } from '../data/review';
import { type Route, routes as all } from '../data/routes';
import { nextId } from '../store';

export const routes: Resolvers = {
  Query: {
    routes: (_, __, { me }) => all.of(me()),
    curatedRoute(_, { uuid }) {
      const route = curatedRoutes.features.find(({ properties }) => properties.uuid === uuid);
      if (!route) return null;
      const { geometry, properties } = route;
      const { coordinates } = geometry;
      return {
        ...properties,
        routeType: properties.route_type,
        structuredDifficulty: properties.structured_difficulty,
        centroid: { type: 'Point', coordinates: coordinates[coordinates.length >> 1] },
        startPointUuid: properties.start_point_uuid,
        endPointUuid: properties.end_point_uuid,
      };
    },
  },
  Route: {
    isVisible: (route) => (route as Route).isVisible !== false,
  },
  Mutation: {
    createRoute: (_, { uuid, submitForUgc, ...sent }, { me }) =>
      all.save(
        me(),
        { ...sent, ...review(submitForUgc), uuid: uuid ?? randomUUID(), updatedOn: now() },
        { id: nextId(), createdBy: me().id, createdOn: now(), images: [] },
      ),
    updateRoute: (_, { uuid, submitForUgc, ...sent }, { me }) =>
      all.change(me(), uuid ?? '', { ...sent, ...review(submitForUgc), updatedOn: now() }),
    deleteRoute(_, { uuid }, { me }) {
      // The app counts this error as done, so that a route deleted on another phone goes too.
      all.own(me(), uuid);
      return all.remove(me(), uuid).uuid;
    },
    addImageToRoute: (_, { routeUuid, ...upload }, { me }) => addImage(all, me(), routeUuid, upload),
    saveSharedRoute: (_, { uuid }, { me }) =>
      all.copy(me(), uuid, ({ images }) => ({
        id: nextId(),
        createdBy: me().id,
        createdOn: now(),
        updatedOn: now(),
        ugc: null,
        isVisible: true,
        images: ownCopies(images),
      })),
  },
};
