export type ReelRoutes = { VudeReelSubmissionList: undefined };

declare global {
  interface AppRoutes extends ReelRoutes {}
}
