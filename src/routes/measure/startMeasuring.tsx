import { hapticImpact } from '@libs/platform/device/haptics';

import type { MapRequest } from '@/map/state/mapFeature';
import { MeasuringHint } from '@/map/state/MeasuringHint';
import { workInHand } from '@/map/state/work';
import { resetFormData, useRouteForm } from '@/routes/model/routeForm';

type Surroundings = Pick<MapRequest, 'map' | 'showToast'>;

const begin = ({ map, showToast }: Surroundings, hintDuration: number) => {
  resetFormData();
  showToast(<MeasuringHint map={map}>Select any point on the map</MeasuringHint>, hintDuration);
  map.getState().setMeasuring(true);
};

/** The ruler: nothing opens before the first point. */
export const startMeasuringMode = (surroundings: Surroundings) => {
  const state = surroundings.map.getState();
  if (!state.measuring && workInHand(state)) state.resetDrawers(false);
  hapticImpact();
  begin(surroundings, 6000);
};

/** The same as a switch. */
export const startMeasureDistanceTool = (surroundings: Surroundings) => {
  const { measuring, resetDrawers } = surroundings.map.getState();
  if (measuring) resetDrawers();
  else startMeasuringMode(surroundings);
};

/** The user sets out to make a route, for themselves or for everybody: its drawer opens at once. */
export const startRouteMeasuring = (surroundings: Surroundings, isContributingRoute = false) => {
  const { resetDrawers, setActiveDrawer } = surroundings.map.getState();
  resetDrawers(false);
  begin(surroundings, 2000);
  useRouteForm.setState({ isContributingFlow: isContributingRoute });
  setActiveDrawer({ type: 'measure-route', isContributingRoute });
};
