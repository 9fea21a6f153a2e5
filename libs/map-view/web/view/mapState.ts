import type { MapState } from '@rnmapbox/maps';
import type { Map } from 'maplibre-gl';

export const mapState = (map: Map, isGestureActive: boolean): MapState => {
  const bounds = map.getBounds();
  return {
    properties: {
      center: map.getCenter().toArray(),
      bounds: { ne: bounds.getNorthEast().toArray(), sw: bounds.getSouthWest().toArray() },
      zoom: map.getZoom(),
      heading: (map.getBearing() + 360) % 360,
      pitch: map.getPitch(),
    },
    gestures: { isGestureActive },
    timestamp: Date.now(),
  };
};
