import { useGeofences } from '@libs/common/location/useGeofences';
import { CircleLayer, ShapeSource } from '@libs/map-view';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { featureCollection } from '@turf/helpers';
import { useMemo } from 'react';

/** Marks the places that the user is warned of. It doesn't show how far the warning reaches. */
export const GeofenceLayer = () => {
  const { primary } = useStyledTheme().colors;
  const geofences = useGeofences();
  const shape = useMemo(() => featureCollection(geofences), [geofences]);
  return (
    <ShapeSource id="geofence-shape" shape={shape}>
      <CircleLayer
        id="geofence-circle"
        style={{ circleColor: primary, circleOpacity: 0.3, circleRadius: 18 }}
      />
    </ShapeSource>
  );
};
