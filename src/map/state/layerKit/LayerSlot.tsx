import { LineLayer, ShapeSource } from '@libs/map-view';

import { emptyShape } from './emptyShape';

/**
 * Holds a place in the stack for layers that come and go, which name it as their `belowLayerID`: phones would put
 * them on top of all others.
 */
export const LayerSlot = ({ id }: { id: string }) => (
  <ShapeSource id={`${id}-shape`} shape={emptyShape}>
    <LineLayer id={id} />
  </ShapeSource>
);
