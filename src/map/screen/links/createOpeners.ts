import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { PointOfInterest, type ServerPlace } from '@libs/common/records/PointOfInterest';
import { bbox } from '@turf/bbox';

import type { MapLayersStore } from '@/map/state/createMapLayersStore';
import type { MapStore } from '@/map/state/createMapStore';
import type { KnownWater } from '@/map/state/mapRouteParams';

/** Opens what a link or another screen names, as if the user had found and tapped it. */
export const createOpeners = (map: MapStore, layers: MapLayersStore) => ({
  /** False for a record that says neither what nor where the water is. The overlay comes on with it. */
  openWater: (known: KnownWater, overlay?: 'hydrologyLakes' | 'hydrologyRivers') => {
    const shape = BodyOfWater.toGeoJSON(known);
    const water = shape ? { ...BodyOfWater.fromGeoJSON(shape), ...known } : known;
    const { onWaterbodyPress, fitCameraToBox, flyToPoint } = map.getState();
    if (!onWaterbodyPress || (!shape && !known.centerOfWater)) return false;
    if (overlay) layers.getState().setOverlayVisibilities((current) => ({ ...current, [overlay]: true }));
    onWaterbodyPress(water as BodyOfWater);
    if (shape) fitCameraToBox(bbox(shape));
    else void flyToPoint(known.centerOfWater?.coordinates, 12);
    return true;
  },

  openPlace: (known: ServerPlace) => {
    const place = PointOfInterest.fromServer(known);
    const feature = PointOfInterest.toGeoJSON(place);
    const { onPointPress } = map.getState();
    if (!feature || !onPointPress) return false;
    const typeId = place.pointOfInterestType?.id;
    if (typeId) layers.getState().setPoiVisibilities((current) => ({ ...current, [typeId]: true }));
    onPointPress(place, feature);
    return true;
  },
});

export type Openers = ReturnType<typeof createOpeners>;
