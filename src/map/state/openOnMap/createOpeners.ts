import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { bbox } from '@turf/bbox';

import type { MapLayersStore } from '@/map/state/createMapLayersStore';
import type { MapStore } from '@/map/state/createMapStore';
import type { KnownWater, MapRouteParams } from '@/map/state/mapRouteParams';

import { WATER_ZOOM } from './openOnMap';

/** Opens on the map in view what a link or another screen names. */
export const createOpeners = (map: MapStore, layers: MapLayersStore) => {
  /**
   * False for a record that says neither what nor where the water is. The overlay comes on with it. The whole water is
   * shown, unless the caller moves the camera.
   */
  const openWater = (
    known: KnownWater,
    { overlay, isWhole = true }: { overlay?: 'hydrologyLakes' | 'hydrologyRivers'; isWhole?: boolean } = {},
  ) => {
    const shape = BodyOfWater.toGeoJSON(known);
    const water = shape ? { ...BodyOfWater.fromGeoJSON(shape), ...known } : known;
    const { onWaterbodyPress, fitCameraToBox, flyToPoint } = map.getState();
    if (!onWaterbodyPress || !(shape || known.centerOfWater || known.uuid)) return false;
    if (overlay) layers.getState().setOverlayVisibilities((current) => ({ ...current, [overlay]: true }));
    onWaterbodyPress(water as BodyOfWater);
    if (!isWhole) return true;
    if (shape) fitCameraToBox(bbox(shape));
    else void flyToPoint(known.centerOfWater?.coordinates, WATER_ZOOM);
    return true;
  };

  const openPlace = ({ point, feature }: NonNullable<MapRouteParams['selectedPOI']>) => {
    const { onPointPress } = map.getState();
    if (!onPointPress) return false;
    const typeId = feature.properties?.pointOfInterestTypeId;
    if (typeId) layers.getState().setPoiVisibilities((current) => ({ ...current, [typeId]: true }));
    onPointPress({ ...PointOfInterest.fromGeoJSON(feature), uuid: point?.uuid ?? undefined }, feature);
    return true;
  };

  return {
    openWater,
    openPlace,
    /** For who is on the map already. */
    show: ({ selectedWater, selectedPOI, selectedFlowsite }: MapRouteParams) => {
      if (selectedWater) openWater(selectedWater);
      if (selectedPOI) openPlace(selectedPOI);
      if (selectedFlowsite) map.getState().onFlowSitePress?.(selectedFlowsite);
    },
  };
};
