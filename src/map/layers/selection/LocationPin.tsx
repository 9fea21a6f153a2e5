import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { MarkerView } from '@libs/map-view';
import { FontAwesome } from '@libs/ui/icons';
import { View } from 'react-native';

import { useMapContext } from '@/map/state/MapContext';

const bottom = { x: 0.5, y: 1 };

/** Stands on the spot that the open drawer tells about. */
export const LocationPin = () => {
  const place = useMapContext(({ activeDrawer }) =>
    activeDrawer?.type === 'location' ? activeDrawer.coordinates : null,
  );
  return (
    areValidCoordinates(place) && (
      <MarkerView coordinate={place} anchor={bottom} allowOverlap>
        <View pointerEvents="none" className="items-center">
          {/* The larger one shows as a rim. */}
          <FontAwesome name="location-pin" size={44} color="#FFFFFF" />
          <FontAwesome
            name="location-dot"
            size={38}
            color="#06B6D4"
            style={{ position: 'absolute', top: 3 }}
          />
        </View>
      </MarkerView>
    )
  );
};
