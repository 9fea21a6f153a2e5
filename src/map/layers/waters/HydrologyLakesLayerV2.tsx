import { tilesets } from '@libs/settings/tilesets';

import { LakeAreas, type LakesProps } from './LakeAreas';

/** The lakes of the United States. */
export const HydrologyLakesLayerV2 = (props: LakesProps) => (
  <LakeAreas
    {...props}
    id="lakes"
    url={tilesets.lakesUS}
    sourceLayerID="lakes"
    logName="HydrologyLakesLayerV2"
  />
);
