import { useMapContext } from '@/map/state/MapContext';

/** The water that stands out: the one that the user, or a link, has opened. */
export const useHighlightedWater = () =>
  useMapContext(
    ({ userSelectedWater, userSelectedHydrologyWater, userSelectedStillWaterHydrology }) =>
      userSelectedWater ?? userSelectedHydrologyWater ?? userSelectedStillWaterHydrology,
  );
