import type { Water } from './Water';

/** Any record of a water will do: it shows until the server's has come. */
export type PassedWater = Omit<Water, 'id'> & { id: string | number };

declare global {
  interface AppRoutes {
    WaterHandler: undefined;
    /** The waters of the Explore tab. */
    List: undefined;
    BookmarksList: undefined;
    RiverDetail: { water: PassedWater };
    ContributePhoto: undefined;
    PhotoSubmissionSuccess: undefined;
  }
}
