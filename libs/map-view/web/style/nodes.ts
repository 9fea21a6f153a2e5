import type { FilterSpecification, GeoJSONSourceSpecification, SourceSpecification } from 'maplibre-gl';

import type { OnPressEvent } from '../../pressTypes';

/** What the map's components ask for. StyleSync brings the map in line with it. */
export type MapNode = SourceNode | ExistingSourceNode | LayerNode | ImagesNode | TerrainNode;

type Pressable = {
  id: string;
  hitbox?: { width: number; height: number };
  onPress?: (event: OnPressEvent) => void;
};
export type SourceNode = Pressable & {
  kind: 'source';
  spec: SourceSpecification;
  /** Data of a GeoJSON source, which changes without making the source anew. */
  data?: GeoJSONSourceSpecification['data'];
};
/** A source of the base style, named only to make its layers pressable. */
export type ExistingSourceNode = Pressable & { kind: 'existing source' };

export type LayerType = 'circle' | 'fill' | 'hillshade' | 'line' | 'raster' | 'symbol';
export type LayerNode = {
  kind: 'layer';
  id: string;
  type: LayerType;
  /** A layer of the base style: restyled where it stands, and as before once the component is gone. */
  existing: boolean;
  sourceID?: string;
  sourceLayerID?: string;
  style: Record<string, unknown>;
  filter?: FilterSpecification;
  minZoomLevel?: number;
  maxZoomLevel?: number;
  aboveLayerID?: string;
  belowLayerID?: string;
  layerIndex?: number;
};

export type MapImage = { url: string; sdf?: boolean; scale?: number; width?: number };
type ImagesNode = { kind: 'images'; images: Record<string, MapImage> };
export type TerrainNode = { kind: 'terrain'; sourceID: string; exaggeration: number };
