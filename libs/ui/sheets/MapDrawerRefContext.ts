import { createContext } from 'react';

import type { SheetRef } from './SheetHandle';

/** The map's drawer, for the drawers drawn inside it. Filled by the map's state. */
export const MapDrawerRefContext = createContext<SheetRef | undefined>(undefined);
