import { LineLayer, ShapeSource } from '@libs/map-view';
import { openInMaps } from '@libs/platform/links/openInMaps';
import { normalize } from '@libs/ui/theme/normalize';

import { emptyShape } from '@/map/state/layerKit/emptyShape';
import { useMapContext } from '@/map/state/MapContext';

/** The way by car to the place that the user asked for. A tap hands it to an app that leads there. */
export const DirectionsPreviewLayer = () => {
  const route = useMapContext((map) => map.directionsPreviewLine);
  const navigate = () => {
    const [longitude, latitude] = route?.geometry.coordinates.at(-1) ?? [];
    if (longitude !== undefined && latitude !== undefined) void openInMaps({ longitude, latitude });
  };
  return (
    <ShapeSource
      id="directions-preview-shape"
      shape={route?.geometry ?? emptyShape}
      onPress={route ? navigate : undefined}
    >
      <LineLayer id="directions-preview-layer" style={{ lineColor: 'white', lineWidth: normalize(4) }} />
      <LineLayer
        id="directions-preview-outline"
        style={{ lineColor: 'white', lineWidth: normalize(18), lineOpacity: 0.25 }}
      />
    </ShapeSource>
  );
};
