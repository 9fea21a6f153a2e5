import { LineLayer, SymbolLayer, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';
import { palette } from '@libs/ui/theme/palette';
import { useColor } from '@libs/ui/UiKit';

import { byZoom, type Expression, has } from '@/map/state/layerKit/expressions';
import { useVudeReels } from '@/reels/model/VudeReelsContext';

const bySize: Expression = ['case', ['>=', ['coalesce', ['get', 'stream_order'], 0], 5], 3, 1.5];

/** The rivers as they are cut into the reel, the chosen one deepest. The preview names them. */
export const HydrologyRiversLayerV2Existing = () => {
  const { selectedReelWater: river, isPreviewMode, mapStyle, lineColor } = useVudeReels();
  const chosenName = useColor(palette.brand.teal, palette.brand.sky);
  return (
    <VectorSource id="reel_rivers" url={tilesets.riversUS}>
      <LineLayer
        id="reel_rivers_highlight"
        sourceLayerID="rivers"
        filter={has('river_id', river?.uuid ?? 'none')}
        style={{ lineColor, lineWidth: 6, lineCap: 'round' }}
      />
      <LineLayer
        id="reel_rivers"
        sourceLayerID="rivers"
        style={{ lineColor, lineWidth: byZoom([7, 0], [10, bySize]) }}
      />
      <SymbolLayer
        id="reel_rivers_labels"
        sourceLayerID="rivers"
        style={{
          visibility: isPreviewMode ? 'visible' : 'none',
          textField: ['get', 'name'],
          textFont: ['Open Sans Semibold', 'Arial Unicode MS Bold'],
          textSize: 15,
          textColor: ['case', has('name', river?.name ?? ''), chosenName, lineColor],
          textHaloColor: mapStyle === 'light' ? '#fff' : '#000',
          textHaloWidth: 2,
          textAnchor: 'left',
          textOffset: [0.5, 0],
          textAllowOverlap: false,
        }}
      />
    </VectorSource>
  );
};
