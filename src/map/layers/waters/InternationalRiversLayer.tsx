import { tilesets } from '@libs/settings/tilesets';
import type { Feature } from 'geojson';

import type { IntlTiles } from '@/map/layers/intlTiles';

import { readRiver } from './readRiver';
import { RiverLines, type RiversProps } from './RiverLines';

const read = (feature: Feature) => readRiver(feature, ' mi');

/** The rivers outside the United States. */
export const InternationalRiversLayer = ({
  sourceKey = 'INTL',
  tilesetLayerId = 'rivers',
  tilesetLayerUrl = tilesets.riversINTL,
  ...props
}: RiversProps & IntlTiles) => (
  <RiverLines
    {...props}
    id={`intl-rivers-${sourceKey}`}
    url={tilesetLayerUrl}
    sourceLayerID={tilesetLayerId}
    widths={{ large: 1.5, small: 1, unknown: 1.5 }}
    read={read}
  />
);
