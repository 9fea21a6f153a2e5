import { tilesets } from '@libs/settings/tilesets';

import { readRiver } from './readRiver';
import { RiverLines, type RiversProps } from './RiverLines';

/** The rivers of the United States. */
export const HydrologyRiversLayerV2 = (props: RiversProps) => (
  <RiverLines
    {...props}
    id="rivers"
    url={tilesets.riversUS}
    sourceLayerID="rivers"
    widths={{ large: 3, small: 1.5, unknown: 1.5 }}
    read={readRiver}
    logName="HydrologyRiversLayerV2"
  />
);
