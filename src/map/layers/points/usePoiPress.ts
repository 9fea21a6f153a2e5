import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import type { OnPressEvent } from '@libs/map-view';
import type { Feature, Point } from 'geojson';

import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import { logMapQuery } from '@/map/state/logMapQuery';
import { useMapStore } from '@/map/state/MapContext';

/** What a layer of places does with a tap. Without it taps go through to what lies below. */
export type OnPointPress = (poi: PointOfInterest, feature: Feature<Point>) => void;

export const usePoiPress = (onPointPress: OnPointPress | undefined) => {
  const map = useMapStore();
  return (
    onPointPress &&
    (({ features: [place] }: OnPressEvent) => {
      if (!isPointFeature(place)) return;
      onPointPress(PointOfInterest.fromGeoJSON(place), place);
      logMapQuery(map, { type: 'poi', id: place.id, name: place.properties?.name });
    })
  );
};
