import { tilesets } from '@libs/settings/tilesets';

import type { IntlTiles } from '@/map/layers/intlTiles';

import { LakeAreas, type LakesProps } from './LakeAreas';

/** The lakes outside the United States. */
export const InternationalLakesLayer = ({
  sourceKey = 'INTL',
  tilesetLayerId = 'lakes',
  tilesetLayerUrl = tilesets.lakesINTL,
  ...props
}: LakesProps & IntlTiles) => (
  <LakeAreas {...props} id={`intl-lakes-${sourceKey}`} url={tilesetLayerUrl} sourceLayerID={tilesetLayerId} />
);
