import { randomUUID } from 'node:crypto';

import { now } from '../graphql/data/dates';
import { milesOf, routes } from '../graphql/data/routes';
import type { User } from '../graphql/data/users';
import { waypoints } from '../graphql/data/waypoints';
import { nextId } from '../graphql/store';
import type { SpatialFile } from './spatialFile';

/** Keeps what a user's file brought. */
export const addSpatialFile = (user: User, file: SpatialFile) => {
  const fresh = () => ({ uuid: randomUUID(), owner: user.uuid, createdOn: now(), data: '{}', images: [] });
  for (const { name, line } of file.routes)
    routes.put({
      ...fresh(),
      id: nextId(),
      createdBy: user.id,
      updatedOn: now(),
      title: name,
      geom: { type: 'LineString', coordinates: line },
      distance: milesOf(line),
      isVisible: true,
      routeSource: 'MEASURED',
    });
  for (const { name, place } of file.waypoints)
    waypoints.put({
      ...fresh(),
      title: name,
      geometry: JSON.stringify({ type: 'Point', coordinates: place }),
      color: '#06B6D4',
    });
};
