import { LineLayer, ShapeSource } from '@libs/map-view';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { polygon } from '@turf/helpers';
import { useMemo } from 'react';

import { emptyShape } from '@/map/state/layerKit/emptyShape';
import { useMapContext } from '@/map/state/MapContext';

const outlineOf = ([x0 = 0, y0 = 0, x1 = 0, y1 = 0]: number[]) =>
  polygon([
    [
      [x0, y0],
      [x1, y0],
      [x1, y1],
      [x0, y1],
      [x0, y0],
    ],
  ]);

/** The edge of the offline map that the user has opened. */
export const OfflineMapBoundaryLayer = () => {
  const { alwaysPrimary } = useStyledTheme().colors;
  const bounds = useMapContext((map) => map.selectedMapPack?.bounds);
  const shape = useMemo(() => (bounds?.length === 4 ? outlineOf(bounds) : emptyShape), [bounds]);
  return (
    <ShapeSource id="offline-map-boundary-shape" shape={shape}>
      <LineLayer
        id="offline-map-boundary-outline"
        style={{ lineColor: alwaysPrimary, lineWidth: normalize(3) }}
      />
    </ShapeSource>
  );
};
