import { LineLayer, ShapeSource } from '@libs/map-view';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { featureCollection, lineString } from '@turf/helpers';
import type { Feature } from 'geojson';
import { useMemo } from 'react';

import { emptyShape } from '@/map/state/layerKit/emptyShape';
import { useMapContext } from '@/map/state/MapContext';
import { useTrackingSession } from '@/routes';
import { MeasuredLineLayer } from '@/smallMaps';

const round = { lineCap: 'round', lineJoin: 'round' } as const;

export const SelectedLineLayer = () => (
  <MeasuredLineLayer measuredLine={useMapContext((map) => map.measuredLine)} />
);

/** The legs of the route that is being measured. */
export const RouteCreationLinesLayer = () => {
  const { colors } = useStyledTheme();
  const points = useMapContext((map) => (map.measuredLine ? undefined : map.routePoints));
  const shape = useMemo(() => featureCollection(points?.flatMap(({ line }) => line ?? []) ?? []), [points]);
  return (
    <ShapeSource id="route-creation-line" shape={shape}>
      <LineLayer
        id="route-creation-line-casing"
        style={{ ...round, lineColor: colors.alwaysDark, lineWidth: 6 }}
      />
      <LineLayer
        id="route-creation-line-layer"
        style={{ ...round, lineColor: colors.alwaysLight, lineWidth: normalize(4) }}
      />
    </ShapeSource>
  );
};

interface TrackProps {
  route?: Feature | null;
  visible?: boolean;
  /** Its source and its layer are named after it. */
  layerId?: string;
}

/** A recorded line, on any map. */
export const TrackingRouteLayer = ({ route, visible = true, layerId = 'tracking-route' }: TrackProps) => {
  const lineColor = useThemeColors()['background-accent-01'];
  if (!visible) return null;
  return (
    <ShapeSource id={`${layerId}-shape`} shape={route ?? emptyShape}>
      <LineLayer id={`${layerId}-layer`} style={{ ...round, lineColor, lineWidth: normalize(4) }} />
    </ShapeSource>
  );
};

/**
 * Apart from the track, which is long, and needn't go to the map again for each step of the user. A pause ends it:
 * who drives home with a forgotten recording draws no line.
 */
const LiveSegment = () => {
  const last = useTrackingSession(({ state, routeLine }) =>
    state === 'RECORDING' ? routeLine?.geometry.coordinates.at(-1) : undefined,
  );
  const live = useMapContext((map) => map.liveCoords);
  return <TrackingRouteLayer layerId="tracked-route-live" route={last && live && lineString([last, live])} />;
};

/** The recording, drawn up to where the user is now, or was when it paused. */
export const TrackedRouteLayer = () => (
  <>
    <TrackingRouteLayer layerId="tracked-route" route={useTrackingSession(({ routeLine }) => routeLine)} />
    <LiveSegment />
  </>
);
