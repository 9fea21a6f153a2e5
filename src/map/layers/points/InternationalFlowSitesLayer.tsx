import type { IntlTiles } from '@/map/layers/intlTiles';
import { tilesets } from '@/map/layers/tilesets';

import { FlowStations, type FlowStationsProps } from './FlowStations';

/** The flow stations outside the United States. */
export const InternationalFlowSitesLayer = ({
  sourceKey = 'INTL',
  tilesetLayerId = 'flowData',
  tilesetLayerUrl = tilesets.flowSites.INTL,
  ...props
}: FlowStationsProps & IntlTiles) => (
  <FlowStations
    {...props}
    id={`intl-flow-sites-${sourceKey}`}
    url={tilesetLayerUrl}
    sourceLayerID={tilesetLayerId}
  />
);
