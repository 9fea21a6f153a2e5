import { waypointSign } from '@/smallMaps';
import type { WaypointType } from '@/waypoints/model/waypointTypes';

/** For the grids of types. The plain pin's dot says nothing without the pin around it. */
export const signOfType = (type: WaypointType) => (type === 'default' ? 'map-marker' : waypointSign(type));
