import type { Coordinates } from '@libs/common/geo/coordinates';

/** Where a map looks while nothing says where the user is. */
export const DEFAULT_CAMERA_COORDINATES: Coordinates = [-111.042931, 45.676998];

/** How near a map starts, and how near the user's surroundings are shown. */
export const START_ZOOM = 11;

/** The camera's pitch in 3D, in degrees. */
export const TILTED = 60;
