import { QM_LIGHT } from '@libs/ui/theme/tokens';
import type { ComponentProps } from 'react';

import { WaypointMarker } from './WaypointMarker';

/** Where a fish was caught. */
export const CatchMarker = (place: Pick<ComponentProps<typeof WaypointMarker>, 'coordinates' | 'size'>) => (
  <WaypointMarker {...place} type="catch" color={QM_LIGHT['text-neutral-01']} />
);
