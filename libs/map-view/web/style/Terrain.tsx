/*
 * Asks for relief from a source, raised by 1 unless the style gives a plain number; without
 * `sourceID` nothing is rendered.
 */
import type { Terrain as PhoneTerrain } from '@rnmapbox/maps';
import type { ComponentProps } from 'react';

import { NodeElement } from './NodeElement';

export const Terrain = ({ sourceID, style }: ComponentProps<typeof PhoneTerrain>) => {
  const exaggeration = typeof style?.exaggeration === 'number' ? style.exaggeration : 1;
  return sourceID ? <NodeElement node={{ kind: 'terrain', sourceID, exaggeration }} /> : null;
};
