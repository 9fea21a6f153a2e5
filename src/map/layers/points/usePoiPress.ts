import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import type { OnPressEvent } from '@libs/map-view';
import type { Feature, Point } from 'geojson';

import { useLogMapQuery } from '@/map/layers/useLogMapQuery';

import { isPointFeature } from './isPointFeature';

/** What a layer of places does with a tap. Without it taps go through to what lies below. */
export type OnPointPress = (poi: PointOfInterest, feature: Feature<Point>) => void;

export const usePoiPress = (onPointPress: OnPointPress | undefined) => {
  const logMapQuery = useLogMapQuery();
  return (
    onPointPress &&
    (({ features: [place] }: OnPressEvent) => {
      if (!isPointFeature(place)) return;
      onPointPress(PointOfInterest.fromGeoJSON(place), place);
      logMapQuery({ type: 'poi', id: place.id, name: place.properties?.name });
    })
  );
};
