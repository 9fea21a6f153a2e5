import type { Coordinates } from '@libs/common/geo/coordinates';
import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import {
  getLocationDrawerCoordinatesFromParcelPress,
  isParcelLayerActive,
  normalizeParcelsFromFeatures,
} from '@libs/common/records/parcels';
import { hapticImpact } from '@libs/platform/device/haptics';
import { logCustomEvent } from '@libs/platform/services/messaging';
import { point } from '@turf/helpers';
import type { Feature, LineString } from 'geojson';
import { Dimensions } from 'react-native';

import { getDrawerCameraPadding } from '@/map/state/drawerConfig';
import type { MapTap, ParcelPress } from '@/map/state/mapPresses';
import type { PressSteps } from '@/map/state/pressSteps';
import { workInHand } from '@/map/state/work';

import type { LinePresses } from './linePresses';
import type { PressHost } from './PressHost';
import { findUnderTap } from './queryMap';
import type { WaterPresses } from './waterPresses';

/** A touch on a parcel may also arrive as a tap on the map, a moment later. */
const SAME_TOUCH_MS = 300;

/** Taps on the map itself, where no layer took them. */
export const createMapPresses = (
  { map, layers }: PressHost,
  steps: PressSteps,
  open: WaterPresses & LinePresses,
) => {
  let isParcelTouch = false;

  /** The drawer may open over the spot that it tells about. */
  const keepInView = async (coordinates: Coordinates) => {
    const { mapRef, flyToPoint, zoomLevel } = map.getState();
    const { height } = Dimensions.get('window');
    const [, y = 0] = (await mapRef.current?.getPointInView(coordinates)) ?? [];
    if (y > height - getDrawerCameraPadding('location', height).paddingBottom)
      await flyToPoint(coordinates, zoomLevel);
  };

  const openLocationDrawer = (coordinates: Coordinates, features: Feature[] = []) => {
    const { visibilities } = layers.getState();
    const land = {
      publicLand: !!visibilities.publicLand,
      privateLand: !!visibilities.privateLand,
      landOwner: !!visibilities.landOwner,
    };
    const found = isParcelLayerActive(land) ? normalizeParcelsFromFeatures(features, land) : [];
    const [parcel] = found;
    steps.logMapQuery({
      id: parcel?.id,
      name: parcel?.owner,
      type: parcel ? `${parcel.classification}_parcel` : 'anywhere',
    });
    const state = map.getState();
    state.resetDrawers(false);
    state.setActiveDrawer({ type: 'location', coordinates, parcels: parcel && found });
    void keepInView(coordinates);
  };

  const openWhatIsThere = async (tap: MapTap, at: Coordinates, parcels?: Feature[]) => {
    const { lake, trail, route } = await findUnderTap(map, tap);
    if (workInHand(map.getState())) return;
    if (route) open.onRoutePress(route as Feature<LineString>);
    else if (lake) {
      logCustomEvent('lake_tapped');
      open.onMapStillWaterHydrologyPress(
        { ...BodyOfWater.fromGeoJSONStillWaters(lake), waterType: 'LAKE' },
        at,
      );
    } else if (trail) open.onTrailPress(trail);
    else {
      if (parcels) hapticImpact();
      openLocationDrawer(at, parcels);
    }
  };

  return {
    onMapPress: async (tap: MapTap) => {
      const state = map.getState();
      if (state.areDrawersSuppressed()) return;
      if (steps.isIgnored() || isParcelTouch) return;
      const at = tap.geometry.coordinates as Coordinates;
      if (!workInHand(state)) {
        await openWhatIsThere(tap, at);
        return;
      }
      state.setPressedCoordinates(at);
      if (state.measuring) {
        state.setSelectedLocation(tap);
        state.setSelectedWaypointIcon('default');
      }
      steps.giveToWork(tap);
    },

    /** Land lies beneath lakes, which take no taps of their own. */
    onParcelPress: async (press: ParcelPress) => {
      if (steps.isIgnored() || steps.giveToWork()) return;
      const at = getLocationDrawerCoordinatesFromParcelPress(press);
      if (!at) return;
      isParcelTouch = true;
      setTimeout(() => {
        isParcelTouch = false;
      }, SAME_TOUCH_MS);
      const [screenPointX, screenPointY] = (await map.getState().mapRef.current?.getPointInView(at)) ?? [];
      await openWhatIsThere(point(at, { screenPointX, screenPointY }), at, press.features);
    },
  };
};
