import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { formatDistance, geoDistance } from '@libs/common/geo/distances';
import { LinestringPathFinder, type PathResult } from '@libs/common/geo/LinestringPathFinder';
import { commonRiverPath, isPointNearRiver } from '@libs/common/geo/riverPaths';
import { ampli } from '@libs/data-access/ampli';
import { platformName } from '@libs/platform/device/platformName';
import { lineString } from '@turf/helpers';
import type { Feature, FeatureCollection, LineString, Point, Position } from 'geojson';
import { type RefObject, useCallback } from 'react';

/** Top, right, bottom, left, on the screen. */
type Box = [number, number, number, number];

/** What measuring needs of the map view. */
interface MeasuredMap {
  getPointInView: (coordinate: Position) => Promise<Position>;
  /** An empty box means the whole view. */
  queryRenderedFeaturesInRect: (
    box: Box | [],
    filter: undefined,
    layerIds: string[],
  ) => Promise<FeatureCollection | undefined>;
}

interface Options {
  mapRef: RefObject<MeasuredMap | null>;
  is3D: boolean;
  zoomLevel: number;
  snapToRiver: boolean;
}

interface Leg {
  startPoint: Feature<Point>;
  endPoint: Feature<Point>;
  /** Where the user began to measure, for the analytics. */
  pointOrigin?: string;
  /** Miles. A longer leg is a straight line. */
  distanceThreshold?: number;
  closestWater?: Feature | null;
}

interface Measurement {
  /** Miles. */
  distance: number;
  line: Feature<LineString>;
  /** Why the line doesn't follow a river. */
  errorMessage?: string;
}

const riverLayers = ['vktRivers', 'rivers', 'intl-rivers-INTL', 'intl-rivers-CA'];
/** Rivers bend out of the box between the two points. In units of the screen. */
const reach = 250;

const isLine = (feature?: Feature | null): feature is Feature<LineString> =>
  feature?.geometry?.type === 'LineString';

const riversAround = async (map: MeasuredMap, start: Position, end: Position) => {
  const [startX = 0, startY = 0] = await map.getPointInView(start);
  const [endX = 0, endY = 0] = await map.getPointInView(end);
  const box: Box = [
    Math.max(startY, endY) + reach,
    Math.max(startX, endX) + reach,
    Math.min(startY, endY) - reach,
    Math.min(startX, endX) - reach,
  ];
  return map.queryRenderedFeaturesInRect(platformName === 'android' ? box : [], undefined, riverLayers);
};

const metersPerPixel = (zoom: number, [, latitude = 0]: Position) =>
  (78_272 * Math.cos((latitude * Math.PI) / 180)) / 2 ** zoom;

const findPath = (
  rivers: FeatureCollection | undefined,
  start: Position,
  end: Position,
  zoom: number,
): PathResult =>
  rivers
    ? new LinestringPathFinder(rivers.features, start, end, metersPerPixel(zoom, start)).findShortestPath(
        start,
        end,
      )
    : {
        path: lineString([start, end]),
        distance: geoDistance(start, end),
        success: false,
        error: 'No path found',
      };

/** Measures one leg along the rivers that the map shows. Null when the map can't be asked. */
export const measureLeg = async (
  { mapRef, is3D, zoomLevel, snapToRiver }: Options,
  { startPoint, endPoint, pointOrigin, distanceThreshold, closestWater }: Leg,
): Promise<Measurement | null> => {
  const map = mapRef.current;
  const [start, end] = [startPoint.geometry.coordinates, endPoint.geometry.coordinates];
  if (!map || !areValidCoordinates(start) || !areValidCoordinates(end)) return null;
  try {
    if (isLine(closestWater) && isPointNearRiver(end, closestWater)) {
      const { distance, path } = commonRiverPath(start, end, closestWater);
      return { distance, line: path };
    }
    const straight = geoDistance(start, end);
    if (distanceThreshold && straight > distanceThreshold)
      return { distance: formatDistance(straight), line: lineString([start, end]) };

    const rivers = snapToRiver ? await riversAround(map, start, end) : undefined;
    const { path, distance: miles, error } = findPath(rivers, start, end, zoomLevel);
    const distance = formatDistance(miles);
    ampli.mapMeasured({
      map_is_3d: is3D,
      map_zoom_level: zoomLevel,
      measure_origin: pointOrigin ?? 'map_tool',
      measured_distance: distance,
      poi_name: startPoint.properties?.name || 'Selected Point',
    });
    return { distance, line: path, ...(error && { errorMessage: error }) };
  } catch (error) {
    console.error(error);
    return null;
  }
};

export const useMeasureDistance = ({ mapRef, is3D, zoomLevel, snapToRiver }: Options) => {
  const measureDistance = useCallback(
    (leg: Leg) => measureLeg({ mapRef, is3D, zoomLevel, snapToRiver }, leg),
    [mapRef, is3D, zoomLevel, snapToRiver],
  );
  return { measureDistance };
};
