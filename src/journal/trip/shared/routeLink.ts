import type { PickedRoute } from '@/journal/trip/types';

/** What a trip takes on from the route that it is linked to. */
export const routeLink = ({ uuid, distance, speed }: Pick<PickedRoute, 'uuid' | 'distance' | 'speed'>) => ({
  routeUuids: [uuid],
  distance,
  averageSpeed: speed,
});
