import type { Coordinates } from '@libs/common/geo/coordinates';
import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import {
  getLocationDrawerCoordinatesFromParcelPress,
  isParcelLayerActive,
  normalizeParcelsFromFeatures,
} from '@libs/common/records/parcels';
import { hapticImpact } from '@libs/platform/device/haptics';
import { logCustomEvent } from '@libs/platform/services/messaging';
import type { Feature, LineString, Point } from 'geojson';
import { Dimensions } from 'react-native';

import { getDrawerCameraPadding, getHazardReportCameraPadding } from '@/map/state/drawerConfig';
import type { MapTap, ParcelPress } from '@/map/state/mapPresses';
import type { PressSteps } from '@/map/state/pressSteps';

import type { LinePresses } from './linePresses';
import type { PressHost } from './PressHost';
import { findUnderTap } from './queryMap';
import type { WaterPresses } from './waterPresses';

/** A touch on a parcel may also arrive as a tap on the map, a moment later. */
const SAME_TOUCH_MS = 300;

/** Taps on the map itself, where no layer took them. */
export const createMapPresses = (
  { map, layers, options }: PressHost,
  steps: PressSteps,
  open: WaterPresses & LinePresses,
) => {
  let isParcelTouch = false;

  /** A tool waits for a place, so nothing opens. */
  const isPlacing = () => {
    const { measuring, selectedDownloadMap, creatingMyPlace, editMyPlace } = map.getState();
    return measuring || selectedDownloadMap || creatingMyPlace || editMyPlace;
  };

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

  const openWhatIsThere = async (tap: MapTap, at: Coordinates) => {
    const { lake, trail, route } = await findUnderTap(map, tap);
    if (route) open.onRoutePress(route as Feature<LineString>);
    else if (lake) {
      logCustomEvent('lake_tapped');
      open.onMapStillWaterHydrologyPress(
        { ...BodyOfWater.fromGeoJSONStillWaters(lake), waterType: 'LAKE' },
        at,
      );
    } else if (trail) {
      map.getState().resetDrawers(false);
      open.onTrailPress(trail);
    } else if (!isParcelTouch) openLocationDrawer(at);
  };

  /** For the tool that waits for a place. */
  const placeAt = (tap: Feature<Point>) => {
    const state = map.getState();
    if (state.selectedDownloadMap) return;
    if (state.measuring) {
      state.setSelectedLocation(tap);
      state.setSelectedWaypointIcon('default');
      options().services.handleAddRoutePoint(tap);
    } else if (state.selectedPoint) return;
    else if (state.creatingMyPlace) steps.placeWaypoint(tap);
    else {
      state.setSelectedLocation(tap);
      void state.flyToPoint(tap.geometry.coordinates);
    }
  };

  return {
    onMapPress: async (tap: MapTap) => {
      const state = map.getState();
      if (state.areDrawersSuppressed()) return;
      const at = tap.geometry.coordinates as Coordinates;
      if (state.activeDrawer?.type === 'hazard-report') {
        state.setActiveDrawer({ type: 'hazard-report', coordinates: at });
        void state.flyToPointWithOffset(at, {
          padding: getHazardReportCameraPadding(Dimensions.get('window').height),
        });
        return;
      }
      if (steps.isIgnored()) return;
      if (!isPlacing()) await openWhatIsThere(tap, at);
      else {
        state.setPressedCoordinates(at);
        placeAt(tap);
      }
    },

    onParcelPress: (press: ParcelPress) => {
      if (steps.isIgnored() || isPlacing()) return;
      const at = getLocationDrawerCoordinatesFromParcelPress(press);
      if (!at) return;
      hapticImpact();
      isParcelTouch = true;
      setTimeout(() => {
        isParcelTouch = false;
      }, SAME_TOUCH_MS);
      openLocationDrawer(at, press.features);
    },
  };
};
