export type HazardRoutes = { HazardsList: undefined };

declare global {
  interface AppRoutes extends HazardRoutes {}
}
