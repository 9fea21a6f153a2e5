import type { MapView as PhoneMapView } from '@rnmapbox/maps';
import { Point, type Map } from 'maplibre-gl';

import { renderedFeatures } from './renderedFeatures';

export type MapHandle = Pick<
  PhoneMapView,
  | 'getCenter'
  | 'getCoordinateFromView'
  | 'getPointInView'
  | 'getVisibleBounds'
  | 'getZoom'
  | 'queryRenderedFeaturesAtPoint'
  | 'queryRenderedFeaturesInRect'
  | 'takeSnap'
>;
type Pair = [number, number];

/** What the app calls on a `ref` of the map view. */
export const createMapHandle = (map: Map): MapHandle => ({
  getZoom: async () => map.getZoom(),
  getCenter: async () => map.getCenter().toArray(),
  getVisibleBounds: async () => {
    const bounds = map.getBounds();
    return [bounds.getNorthEast().toArray(), bounds.getSouthWest().toArray()];
  },
  getPointInView: async (coordinate) => {
    const { x, y } = map.project(coordinate as Pair);
    return [x, y];
  },
  getCoordinateFromView: async (point) => map.unproject(point as Pair).toArray(),
  queryRenderedFeaturesAtPoint: async (point, filter, layerIDs) => ({
    type: 'FeatureCollection',
    features: renderedFeatures(map, Point.convert(point as Pair), { filter, layerIDs }),
  }),
  /** The box is top, right, bottom, left, in any order of the pairs; an empty one means the whole view. */
  queryRenderedFeaturesInRect: async (box, filter, layerIDs) => {
    const [top, right, bottom, left] = box;
    const corners: [Point, Point] | undefined =
      top === undefined || right === undefined || bottom === undefined || left === undefined
        ? undefined
        : [
            new Point(Math.min(left, right), Math.min(top, bottom)),
            new Point(Math.max(left, right), Math.max(top, bottom)),
          ];
    return { type: 'FeatureCollection', features: renderedFeatures(map, corners, { filter, layerIDs }) };
  },
  /** The canvas keeps its picture only until the frame ends. */
  takeSnap: () =>
    new Promise((resolve) => {
      map.once('render', () => resolve(map.getCanvas().toDataURL('image/png')));
      map.triggerRepaint();
    }),
});
