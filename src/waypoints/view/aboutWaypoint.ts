import { getCoordinatesFromData } from '@libs/common/geo/readGeometry';
import { ampli } from '@libs/data-access/ampli';
import type { ShareEntity } from '@libs/ui/sheets/ShareEntityContext';

import type { Waypoint } from '@/waypoints/model/waypoint';

export const shareEntityOf = ({ uuid, title, geometry }: Waypoint): ShareEntity => ({
  deeplinkPath: `waypoint/${uuid}`,
  type: 'waypoint',
  title: title || undefined,
  coordinates: getCoordinatesFromData({ geometry }) ?? undefined,
});

/** What analytics hears about it. */
export const factsOf = ({ uuid, title }: Waypoint, untitled?: string) => ({
  poi_id: uuid,
  poi_name: title ?? untitled,
  poi_type: 'Waypoint',
});

export const logConditionsTab = (waypoint: Waypoint, untitled: string) =>
  ampli.conditionsTabTapped({ ...factsOf(waypoint, untitled), waterbody_name: '' });
