import type { OfflinePack } from '@libs/map-view';
import type { FeatureCollection, Point } from 'geojson';

/** What is known of an offline map, without its handles: it can be a screen's parameter. */
export interface SavedPack {
  name: string;
  /** Longitude and latitude of two opposite corners. */
  bounds: number[];
  metadata: { name?: string; style?: string; zoomLevel?: number; center?: number[] };
}

export const toSavedPack = ({ name, bounds, metadata }: OfflinePack): SavedPack => ({
  name,
  bounds:
    typeof bounds === 'string'
      ? (JSON.parse(bounds) as FeatureCollection<Point>).features.flatMap(
          ({ geometry }) => geometry.coordinates,
        )
      : bounds,
  metadata,
});

/** A pack is named by the user, or after its style; what follows a "_" only tells it from others. */
export const titleOfPack = (name: string) => name.split('_')[0] || 'Offline Map';
