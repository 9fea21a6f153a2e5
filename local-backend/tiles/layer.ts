import { GeoJSONVT, type GeoJSONVTOptions } from '@maplibre/geojson-vt';
import { featureCollection } from '@turf/helpers';
import type { Feature, FeatureCollection } from 'geojson';

/** One layer of a tileset. */
export interface TileLayer {
  name: string;
  tile: (z: number, x: number, y: number) => TileFeatures;
  /** All of it, for questions about what lies at a place. */
  features: () => Feature[];
}

export type TileFeatures = NonNullable<ReturnType<GeoJSONVT['getTile']>>['features'];

interface Options extends Partial<GeoJSONVTOptions> {
  /** Further out than this, the layer is left out of the tiles. */
  from?: number;
}

/** A layer made of GeoJSON, which is cut into tiles once somebody asks for one. */
export const layer = (
  name: string,
  collection: () => FeatureCollection,
  { from = 0, ...options }: Options = {},
): TileLayer => {
  let data: FeatureCollection | undefined;
  let index: GeoJSONVT | undefined;
  const read = () => (data ??= collection());
  return {
    name,
    tile: (z, x, y) => {
      if (z < from) return [];
      index ??= new GeoJSONVT(read(), {
        maxZoom: 14,
        indexMaxZoom: 5,
        tolerance: 3,
        buffer: 128,
        ...options,
      });
      return index.getTile(z, x, y)?.features ?? [];
    },
    features: () => read().features,
  };
};

/** The same features with other properties. */
export const withProperties =
  <P>({ features }: FeatureCollection<Feature['geometry'], P>, change: (properties: P) => object) =>
  (): FeatureCollection =>
    featureCollection(
      features.map((feature) => ({ ...feature, properties: { ...change(feature.properties) } })),
    );
