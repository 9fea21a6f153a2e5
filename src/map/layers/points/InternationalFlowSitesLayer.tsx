import { tilesets } from '@libs/settings/tilesets';

import type { IntlTiles } from '@/map/layers/intlTiles';

import { FlowStations, type FlowStationsProps } from './FlowStations';

/** The flow stations outside the United States. */
export const InternationalFlowSitesLayer = ({
  sourceKey = 'INTL',
  tilesetLayerId = 'flowData',
  tilesetLayerUrl = tilesets.flowSitesINTL,
  ...props
}: FlowStationsProps & IntlTiles) => (
  <FlowStations
    {...props}
    id={`intl-flow-sites-${sourceKey}`}
    url={tilesetLayerUrl}
    sourceLayerID={tilesetLayerId}
  />
);
