import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import type { WaterSearchItem } from '@/search/model/records';

import type {
  ReelMapStyle,
  ReelPortStyle,
  ReelsZoomLevel,
  VudeReelsFlowStepKey,
  vudeReelsFlowSteps,
} from './reelChoices';

export interface ReelDesign {
  /** Null while no reel is being designed. */
  currentStepKey: VudeReelsFlowStepKey | null;
  selectedReelWater: WaterSearchItem | null;
  selectedZoomLevel: ReelsZoomLevel;
  /** The map's zoom for each of the reel's zoom levels. */
  calculatedZooms: Record<ReelsZoomLevel, number> | null;
  /** The user's own base map shows in place of the reel's metal. */
  isPreviewMode: boolean;
  mapStyle: ReelMapStyle;
  portStyle: ReelPortStyle;
  lineColor: string;
  /** The engraving. */
  notes: string;
  latestSubmissionId: string | null;
  isSearchingWaters: boolean;
}

type ReelSetters = {
  [Name in keyof ReelDesign as `set${Capitalize<Name>}`]: (value: ReelDesign[Name]) => void;
};

export interface VudeReelsContextValue extends ReelDesign, ReelSetters {
  /** None for the intro. */
  currentStep?: (typeof vudeReelsFlowSteps)[number];
  /** The map stays behind the reel of the style step: these say where that begins, and how far it has scrolled. */
  chooseStyleReelTop: SharedValue<number>;
  chooseStyleViewScrollY: SharedValue<number>;
  resetPositionReelState: () => void;
  resetChooseStyleState: () => void;
  /** Ends the design and forgets it. */
  resetState: () => void;
}

/** Empty outside a `VudeReelsProvider`, for what also works without reels. */
export const VudeReelsContext = createContext<VudeReelsContextValue | null>(null);

export const useVudeReels = () => {
  const reel = useContext(VudeReelsContext);
  if (!reel) throw new Error('useVudeReels must be used within a VudeReelsProvider');
  return reel;
};
