import { AssetLoader } from '@/map/state/AssetLoader';
import { FlowSiteVisibilityId } from '@/map/state/catalogues/pointVisibilities';

import { FlowSitesLayer } from './points/FlowSitesLayer';
import { HydrologyLakesLayerV2 } from './waters/HydrologyLakesLayerV2';
import { HydrologyRiversLayerV2 } from './waters/HydrologyRiversLayerV2';

const onlyStations = { [FlowSiteVisibilityId]: true };

/** Waters and gauges to go by, on a map where a place is chosen. They take no taps. */
export const PickerLayers = () => (
  <>
    <AssetLoader />
    <HydrologyRiversLayerV2 isVisible />
    <HydrologyLakesLayerV2 isVisible />
    <FlowSitesLayer poiVisibilities={onlyStations} mode="light" isZoomFilteringOn={false} />
  </>
);
