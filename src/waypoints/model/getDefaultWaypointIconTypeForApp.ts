import { settings } from '@libs/settings';

/** The kind of place that a new waypoint of the user's own starts as. */
export const getDefaultWaypointIconTypeForApp = (): string => settings.brand.waypointType;
