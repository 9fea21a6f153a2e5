import { LineLayer, ShapeSource } from '@libs/map-view';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { Feature, LineString } from 'geojson';
import { useMemo } from 'react';

interface Props {
  measuredLine?: Feature<LineString> | LineString | null;
  routeColor?: string;
}

/** A measured or drawn route on any map: a light line that stands out on dark and light land alike. */
export const MeasuredLineLayer = ({ measuredLine, routeColor }: Props) => {
  const { colors } = useStyledTheme();
  const shape = useMemo(() => {
    const line = measuredLine && 'coordinates' in measuredLine ? measuredLine : measuredLine?.geometry;
    const feature = line && { type: 'Feature' as const, geometry: line, properties: {} };
    return { type: 'FeatureCollection' as const, features: feature ? [feature] : [] };
  }, [measuredLine]);
  const round = { lineCap: 'round', lineJoin: 'round' } as const;
  return (
    <ShapeSource id="measured-line-shape" shape={shape}>
      <LineLayer id="measured-line-casing" style={{ ...round, lineColor: colors.alwaysDark, lineWidth: 6 }} />
      <LineLayer
        id="measured-line-layer"
        style={{ ...round, lineColor: routeColor ?? colors.alwaysLight, lineWidth: normalize(4) }}
      />
    </ShapeSource>
  );
};
