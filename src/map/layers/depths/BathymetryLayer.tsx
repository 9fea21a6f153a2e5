import { FillLayer, LineLayer, SymbolLayer, type SymbolLayerStyle, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import { byProperty, byZoom, visibleIf } from '@/map/state/layerKit/expressions';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

import { type DepthSet, depthSets } from './depthSets';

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

const Depths = ({
  id,
  property,
  deepest,
  blankAtZero,
  lines,
  label,
  isVisible,
}: DepthSet & { isVisible: boolean }) => {
  const visibility = visibleIf(isVisible);
  const color = deepest === undefined ? undefined : colorsOf(property, deepest);
  return (
    <VectorSource id={id} url={tilesets[id]}>
      {[
        color && (
          <FillLayer
            key="fill"
            id={`${id}_fill`}
            sourceLayerID={id}
            filter={blankAtZero ? ['!=', ['get', blankAtZero], 0] : undefined}
            style={{
              fillColor: color,
              fillOutlineColor: color,
              fillOpacity: byZoom([7, 0], [10, 1]),
              visibility,
            }}
          />
        ),
        // The edges of the areas are the contours.
        ...Object.entries(lines).map(([suffix, style]) => (
          <LineLayer
            key={suffix}
            id={id + suffix}
            sourceLayerID={id}
            style={{ ...style, lineColor: 'black', visibility }}
          />
        )),
        label && (
          <SymbolLayer
            key="labels"
            id={`${id}_labels`}
            sourceLayerID={id}
            style={{ ...labelStyle, textField: ['to-string', label(['get', property])], visibility }}
          />
        ),
      ].filter((layer) => !!layer)}
    </VectorSource>
  );
};

/** How deep the lakes are, in the states that have measured them. While it is off no tiles are loaded. */
export const BathymetryLayer = () => {
  const isVisible = useMapLayersContext(({ visibilities }) => !!visibilities.bathymetry);
  const isHidden = useMapContext((map) => map.disableTapActions);
  return isHidden ? null : depthSets.map((set) => <Depths key={set.id} {...set} isVisible={isVisible} />);
};
