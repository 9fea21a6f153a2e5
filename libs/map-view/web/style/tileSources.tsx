import type {
  RasterDemSource as PhoneRasterDemSource,
  RasterSource as PhoneRasterSource,
  VectorSource as PhoneVectorSource,
} from '@rnmapbox/maps';
import type { SourceSpecification } from 'maplibre-gl';
import type { ComponentProps } from 'react';

import { NodeElement } from './NodeElement';
import type { ExistingSourceNode, SourceNode } from './nodes';
import { withSourceID } from './withSourceID';

type VectorProps = ComponentProps<typeof PhoneVectorSource>;
type RasterProps = ComponentProps<typeof PhoneRasterSource>;
type RasterDemProps = ComponentProps<typeof PhoneRasterDemSource>;

const tiles = ({ url, tileUrlTemplates, minZoomLevel, maxZoomLevel }: RasterProps) => ({
  ...(url?.includes('{z}') ? { tiles: [url] } : url ? { url } : { tiles: tileUrlTemplates ?? [] }),
  ...(minZoomLevel !== undefined && { minzoom: minZoomLevel }),
  ...(maxZoomLevel !== undefined && { maxzoom: maxZoomLevel }),
});

const sourceNode = (
  { id, existing, hitbox, onPress }: VectorProps,
  spec: SourceSpecification,
): SourceNode | ExistingSourceNode =>
  existing ? { kind: 'existing source', id, hitbox, onPress } : { kind: 'source', id, hitbox, onPress, spec };

export const VectorSource = (props: VectorProps) => (
  <NodeElement node={sourceNode(props, { type: 'vector', ...tiles(props) })}>
    {withSourceID(props.children, props.id)}
  </NodeElement>
);

export const RasterSource = (props: RasterProps) => (
  <NodeElement
    node={sourceNode(
      { id: props.id, existing: props.existing },
      {
        type: 'raster',
        tileSize: props.tileSize ?? 512,
        scheme: props.tms ? 'tms' : 'xyz',
        ...tiles(props),
      },
    )}
  >
    {withSourceID(props.children, props.id)}
  </NodeElement>
);

export const RasterDemSource = (props: RasterDemProps) => (
  <NodeElement
    node={sourceNode(
      { id: props.id, existing: props.existing },
      { type: 'raster-dem', tileSize: props.tileSize ?? 512, ...tiles(props) },
    )}
  >
    {withSourceID(props.children, props.id)}
  </NodeElement>
);
