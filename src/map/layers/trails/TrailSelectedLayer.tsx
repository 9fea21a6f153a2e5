import { LineLayer, ShapeSource } from '@libs/map-view';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { Feature } from 'geojson';

import { emptyShape } from '@/map/state/layerKit/emptyShape';

/** The trail that the user tapped, in a wide soft band. */
export const TrailSelectedLayer = ({ selectedTrailFeature }: { selectedTrailFeature: Feature | null }) => {
  const { alwaysLight } = useStyledTheme().colors;
  return (
    <ShapeSource id="selected-trail-shape" shape={selectedTrailFeature?.geometry ?? emptyShape}>
      <LineLayer id="selected-trail-layer" style={{ lineColor: alwaysLight, lineWidth: normalize(4) }} />
      <LineLayer
        id="selected-trail-outline-layer"
        style={{ lineColor: alwaysLight, lineWidth: normalize(18), lineOpacity: 0.25 }}
      />
    </ShapeSource>
  );
};
