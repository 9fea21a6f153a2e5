import { SymbolLayer } from '@libs/map-view';

import { byZoom } from '@/map/state/layerKit/expressions';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { hasDarkGround } from '@/map/state/styles/mapStyles';

const textFont = ['DIN Pro Italic', 'Arial Unicode MS Regular'];
/** There a pale halo is brighter than its letters, and the name one smear. */
const onDark = { textColor: '#d8ecf4', textHaloColor: '#063446' };

/** The base map's own names of waters, readable over our colours. Base maps without these layers stay as they are. */
export const BaseWaterLabelsOverride = () => {
  const isOnDark = useMapLayersContext((layers) => hasDarkGround(layers.mapStyleObject.name));
  return (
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
          ...(isOnDark && onDark),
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
          ...(isOnDark && onDark),
        }}
      />
    </>
  );
};
