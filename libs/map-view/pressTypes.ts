import type { Feature } from 'geojson';

/** What a source's `onPress` gets: the features under the finger, topmost first. */
export type OnPressEvent = {
  features: Feature[];
  coordinates: { latitude: number; longitude: number };
  /** Where on the map view. */
  point: { x: number; y: number };
};
