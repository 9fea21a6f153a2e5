import { createContext } from 'react';

import type { SheetRef } from './SheetHandle';

/** Sheets of single screens that are opened and closed from elsewhere. */
type NamedSheet =
  | 'SavedRoute'
  | 'WaypointMore'
  | 'PhotoDetail'
  | 'PhotoSelect'
  | 'ConservationMore'
  | 'ZuzIzodOrezedadMore'
  | 'VudeReelsMore';

/** `waypointMoreDrawerRef` and so on: the screen that draws a sheet puts it here. */
type NamedSheetRefs = { [Name in NamedSheet as `${Uncapitalize<Name>}DrawerRef`]: SheetRef };

/** `snapToIndexWaypointMore` and so on: open that sheet at one of its snap points. */
type NamedSheetSnaps = { [Name in NamedSheet as `snapToIndex${Name}`]: (index: number) => void };

export interface DrawerHost extends NamedSheetRefs, NamedSheetSnaps {
  /** Where the map's drawer rests; below 0 while it is closed. */
  activeSnapIndex: number;
  setActiveSnapIndex: (index: number) => void;
  /** Whether the map's drawer opens again when the user comes back to the map. */
  reopenDrawer: boolean;
  setReopenDrawer: (reopen: boolean) => void;
  snapToIndex?: (index: number) => void;
  drawerRef?: SheetRef;
}

/** For an app whose drawers are steered from outside. This one fills it nowhere, and its drawers work without. */
export const DrawerHostContext = createContext<DrawerHost | undefined>(undefined);
