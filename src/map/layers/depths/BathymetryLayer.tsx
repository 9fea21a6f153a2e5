import { FillLayer, LineLayer, SymbolLayer, type SymbolLayerStyle, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import { byProperty, byZoom } from '@/map/state/layerKit/expressions';
import { LayerSlot } from '@/map/state/layerKit/LayerSlot';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

import { type DepthSet, depthSets } from './depthSets';

const SLOT = 'depths-slot';
const SHALLOW = '#ADD8E6';
const DEEP = '#00384C';

const colorsOf = (property: string, deepest: number) =>
  deepest > 0
    ? byProperty(property, [0, SHALLOW], [deepest, DEEP])
    : byProperty(property, [deepest, DEEP], [0, SHALLOW]);

const labelStyle = {
  textSize: 12,
  textFont: ['Open Sans Bold', 'Arial Unicode MS Bold'],
  textOpacity: byZoom([12, 0], [13, 1]),
  textAllowOverlap: false,
  symbolPlacement: 'line',
  symbolSpacing: 350,
  textColor: 'white',
  textHaloColor: 'black',
  textHaloWidth: 1,
} satisfies SymbolLayerStyle;

const Depths = ({ id, property, deepest, blankAtZero, lines, label }: DepthSet) => {
  const place = { sourceLayerID: id, belowLayerID: SLOT };
  const color = deepest === undefined ? undefined : colorsOf(property, deepest);
  return (
    <VectorSource id={id} url={tilesets[id]}>
      {[
        color && (
          <FillLayer
            key="fill"
            id={`${id}_fill`}
            {...place}
            filter={blankAtZero ? ['!=', ['get', blankAtZero], 0] : undefined}
            style={{
              fillColor: color,
              fillOutlineColor: color,
              fillOpacity: byZoom([7, 0], [10, 1]),
            }}
          />
        ),
        // The edges of the areas are the contours.
        ...Object.entries(lines).map(([suffix, style]) => (
          <LineLayer key={suffix} id={id + suffix} {...place} style={{ ...style, lineColor: 'black' }} />
        )),
        label && (
          <SymbolLayer
            key="labels"
            id={`${id}_labels`}
            {...place}
            style={{ ...labelStyle, textField: ['to-string', label(['get', property])] }}
          />
        ),
      ].filter((layer) => !!layer)}
    </VectorSource>
  );
};

/** How deep the lakes are, in the states that have measured them. */
export const BathymetryLayer = () => {
  const isVisible = useMapLayersContext(({ visibilities }) => !!visibilities.bathymetry);
  return (
    <>
      <LayerSlot id={SLOT} />
      {isVisible && depthSets.map((set) => <Depths key={set.id} {...set} />)}
    </>
  );
};
