import type { PickedRoute } from '@/journal/trip/types';

/** What a trip takes on from the route that it is linked to. */
export const routeLink = ({
  uuid,
  distance,
  speed,
}: Partial<Pick<PickedRoute, 'distance' | 'speed'>> & { uuid: string }) => ({
  routeUuids: [uuid],
  distance,
  averageSpeed: speed,
});
