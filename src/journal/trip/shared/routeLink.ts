import type { PickedRoute } from '@/journal/trip/types';

/** What a trip takes on from the route that it is linked to. */
export const routeLink = ({
  uuid,
  distance = null,
  speed = null,
}: Partial<Pick<PickedRoute, 'distance' | 'speed'>> & { uuid: string }) => ({
  routeUuids: [uuid],
  distance,
  averageSpeed: speed,
});
