import { LineLayer, ShapeSource } from '@libs/map-view';

import { emptyShape } from '@/map/state/layerKit/emptyShape';

/** The map asks these layers for trails around a tap. They have none, but phones refuse unknown layers. */
const emptyTrailLayer = (id: string) => () => (
  <ShapeSource id={id} shape={emptyShape}>
    <LineLayer id={id} />
  </ShapeSource>
);

export const TrailAccessLayer = emptyTrailLayer('Access');
export const TrailLayer = emptyTrailLayer('Trails');
export const TrailViewingLayer = emptyTrailLayer('Viewing');
