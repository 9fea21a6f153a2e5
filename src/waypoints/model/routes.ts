export type WaypointRoutes = { WaypointsList: undefined };

declare global {
  interface AppRoutes extends WaypointRoutes {}
}
