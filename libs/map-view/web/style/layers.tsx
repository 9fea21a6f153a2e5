import type * as Phone from '@rnmapbox/maps';
import type { FilterSpecification } from 'maplibre-gl';
import type { ComponentProps } from 'react';

import { NodeElement } from './NodeElement';
import type { LayerType } from './nodes';

/** What all layers of the phone's SDK have in common. */
type LayerProps = Omit<ComponentProps<typeof Phone.LineLayer>, 'style'> & { style?: object };

const layerOf = <Props extends LayerProps>(type: LayerType) => {
  const Layer = ({ existing = false, style, filter, ...props }: Props) => {
    const { id, sourceID } = props;
    if (!existing && !sourceID)
      console.warn(`Map: layer "${id}" has no source. Place it directly in one, or give it a sourceID.`);
    return (
      <NodeElement
        node={{
          kind: 'layer',
          type,
          id,
          existing,
          sourceID,
          sourceLayerID: props.sourceLayerID,
          style: { ...style },
          filter: filter?.length ? (filter as FilterSpecification) : undefined,
          minZoomLevel: props.minZoomLevel,
          maxZoomLevel: props.maxZoomLevel,
          aboveLayerID: props.aboveLayerID,
          belowLayerID: props.belowLayerID,
          layerIndex: props.layerIndex,
        }}
      />
    );
  };
  return Layer;
};

export const CircleLayer = layerOf<ComponentProps<typeof Phone.CircleLayer>>('circle');
export const FillLayer = layerOf<ComponentProps<typeof Phone.FillLayer>>('fill');
export const LineLayer = layerOf<ComponentProps<typeof Phone.LineLayer>>('line');
export const RasterLayer = layerOf<ComponentProps<typeof Phone.RasterLayer>>('raster');
export const SymbolLayer = layerOf<ComponentProps<typeof Phone.SymbolLayer>>('symbol');

/** The browser's renderer has no such sky. */
export const SkyLayer = (_props: ComponentProps<typeof Phone.SkyLayer>) => null;
