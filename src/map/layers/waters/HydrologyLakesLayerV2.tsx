import { tilesets } from '@/map/layers/tilesets';

import { LakeAreas, type LakesProps } from './LakeAreas';

/** The lakes of the United States. */
export const HydrologyLakesLayerV2 = (props: LakesProps) => (
  <LakeAreas
    {...props}
    id="lakes"
    url={tilesets.lakes.US}
    sourceLayerID="lakes"
    logName="HydrologyLakesLayerV2"
  />
);
