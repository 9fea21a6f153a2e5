import type { Coordinates } from '@libs/common/geo/coordinates';
import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { hapticImpact } from '@libs/platform/device/haptics';
import { point } from '@turf/helpers';

import type { PressSteps } from '@/map/state/pressSteps';

import type { PressHost } from './PressHost';

const lakePress =
  (map: PressHost['map'], steps: PressSteps, variant: 'stillwater' | 'guidebook') =>
  (water: BodyOfWater, at: Coordinates) => {
    if (steps.isIgnored() || steps.giveToWork(point(at))) return;
    const state = map.getState();
    state.resetDrawers(false);
    state.setPressedCoordinates(at);
    hapticImpact();
    steps.logMapQuery({ id: water.id, name: water.name, type: 'lake' });
    if (variant === 'guidebook') state.setUserSelectedGuidebookStillwater(water);
    else state.setUserSelectedStillWaterHydrology(water);
    state.setActiveDrawer({ type: 'waterbody-v2', water, variant });
  };

export const createWaterPresses = ({ map, layers, options }: PressHost, steps: PressSteps) => ({
  /** A water's own layer was tapped; it counts the tap. The drawer is about the place under the finger. */
  onMapHydrologyPress: (water: BodyOfWater, at: Coordinates) => {
    if (steps.isIgnored() || steps.giveToWork(point(at))) return;
    const { currentTutorialStep, nextStep } = options();
    const state = map.getState();
    if (currentTutorialStep === 'TAP_RIVER') nextStep?.();
    state.resetDrawers(false);
    state.setPressedCoordinates(at);
    hapticImpact();
    state.setUserSelectedHydrologyWater(water);
    state.setActiveDrawer({ type: 'waterbody-v2', water, variant: 'hydrology' });
  },

  /** A tap on the map found a lake. */
  onMapStillWaterHydrologyPress: lakePress(map, steps, 'stillwater'),
  onMapGuidebookStillwaterPress: lakePress(map, steps, 'guidebook'),

  /** A link or another screen opens a water. The caller moves the map. */
  onMapWaterPress: (water: BodyOfWater) => {
    if (steps.isIgnored()) return;
    // With the last selection goes the place that was tapped for it.
    map.getState().resetDrawers(false);
    hapticImpact();
    const layer = { STILL_WATER: 'hydrologyLakes', RIVER: 'hydrologyRivers', HYDROLOGY: 'hydrologyRivers' }[
      water.waterType ?? ''
    ];
    if (layer) layers.getState().setOverlayVisibilities((current) => ({ ...current, [layer]: true }));
    map.getState().setUserSelectedWater(water);
    map.getState().setActiveDrawer({ type: 'waterbody-v2', water, variant: 'river' });
    map.getState().snapToIndex();
  },
});

export type WaterPresses = ReturnType<typeof createWaterPresses>;
