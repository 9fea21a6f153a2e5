import type { Coordinates } from '@libs/common/geo/coordinates';
import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import type { OnPressEvent } from '@libs/map-view';
import type { Feature } from 'geojson';

import { logMapQuery } from '@/map/state/logMapQuery';
import { useMapStore } from '@/map/state/MapContext';

/** What a layer of waters does with a tap. Without it taps go through to what lies below. */
export type OnWaterPress = (water: BodyOfWater, at: Coordinates) => void;

interface Options {
  type: 'river' | 'lake';
  read: (feature: Feature) => BodyOfWater;
  onPress: OnWaterPress | undefined;
}

export const useWaterPress = ({ type, read, onPress }: Options) => {
  const map = useMapStore();
  return (
    onPress &&
    (({ features: [feature], coordinates }: OnPressEvent) => {
      if (!feature) return;
      const water = read(feature);
      onPress(water, [coordinates.longitude, coordinates.latitude]);
      logMapQuery(map, { type, id: feature.properties?.uuid ?? water.uuid, name: feature.properties?.name });
    })
  );
};
