import type { BodyOfWater } from '@libs/common/records/BodyOfWater';

import { useMapContext } from '@/map/state/MapContext';

/** The water that stands out: the one that a link asked for, else the one that the user opened. */
export const useHighlightedWater = (linkedWater: BodyOfWater | null | undefined) =>
  useMapContext(
    ({ userSelectedWater, userSelectedHydrologyWater, userSelectedStillWaterHydrology }) =>
      linkedWater ?? userSelectedWater ?? userSelectedHydrologyWater ?? userSelectedStillWaterHydrology,
  );
