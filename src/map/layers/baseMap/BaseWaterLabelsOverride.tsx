import { SymbolLayer } from '@libs/map-view';

import { byZoom } from '@/map/state/layerKit/expressions';

const textFont = ['DIN Pro Italic', 'Arial Unicode MS Regular'];

/** The base map's own names of waters, readable over our colours. Base maps without these layers stay as they are. */
export const BaseWaterLabelsOverride = () => (
  <>
    <SymbolLayer
      existing
      id="water-label"
      style={{
        textFont,
        textSize: byZoom([10, 11], [16, 16]),
        textColor: '#4880a0',
        textHaloColor: '#c8e4f0',
        textHaloWidth: 1.5,
      }}
    />
    <SymbolLayer
      existing
      id="waterway-label"
      style={{
        textFont,
        textSize: byZoom([10, 10], [16, 14]),
        symbolPlacement: 'line',
        textMaxAngle: 30,
        textColor: '#5890a8',
        textHaloColor: '#d8ecf4',
        textHaloWidth: 1.5,
      }}
    />
  </>
);
