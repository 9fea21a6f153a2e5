import { createContext } from 'react';

import type { WaterSearchItem } from '@/search/model/records';

/** What other features need to know of a reel that is being designed. */
export interface VudeReelsContextValue {
  /** Null while no reel is being designed. */
  currentStepKey: string | null;
  selectedZoomLevel: string;
  /** The map's zoom for each of the reel's zoom levels. */
  calculatedZooms: Record<string, number> | null;
  setSelectedReelWater: (water: WaterSearchItem | null) => void;
  setIsSearchingWaters: (isSearching: boolean) => void;
}

export const VudeReelsContext = createContext<VudeReelsContextValue | null>(null);
