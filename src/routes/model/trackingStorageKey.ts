/** Holds the route that is being recorded, so that it goes on after a restart. */
export const TRACKING_STORAGE_KEY = 'route-tracking-state';
