import { tilesets } from '@libs/settings/tilesets';

import { FlowStations, type FlowStationsProps } from './FlowStations';

/** The flow stations of the United States. */
export const FlowSitesLayer = (props: FlowStationsProps) => (
  <FlowStations {...props} id="flowData" url={tilesets.flowSitesUS} sourceLayerID="flowData" />
);
