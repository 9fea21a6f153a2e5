import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import type { ComponentType } from 'react';

import type { DrawerOf } from './activeDrawer';
import type { DrawerType } from './drawerConfig';
import type { DrawerServices } from './drawerServices';

interface DrawerProps<Kind extends DrawerType> {
  /** The open drawer, with what it is about. */
  drawer: DrawerOf<Kind>;
  services: DrawerServices;
  /** For the header's button: back to the drawer that this one was opened from, or else back to the map. */
  onClose: () => void;
}

export interface DrawerContentProps<Kind extends DrawerType> extends DrawerProps<Kind> {
  /**
   * How high the drawer opens, in points, for kinds with `dynamicRestingSnap`; null gives the configured height
   * back. It never changes, and the same height twice does nothing.
   */
  reportRestingSnapHeight: (height: number | null) => void;
}

export interface DrawerFooterProps<Kind extends DrawerType> extends DrawerProps<Kind> {
  /** For `DrawerFooter`, which keeps it at the sheet's lower edge. */
  sheet: BottomSheetFooterProps;
}

interface DrawerParts<Kind extends DrawerType> {
  Content: ComponentType<DrawerContentProps<Kind>>;
  /** Buttons over the lower edge of the content. */
  Footer?: ComponentType<DrawerFooterProps<Kind>>;
}

/**
 * The drawers that a feature brings, by kind: it exports such a table from its index, and the map's drawers take
 * it up in `src/map/drawers/resolution/drawerTable.ts`.
 */
export type DrawerTable = { [Kind in DrawerType]?: DrawerParts<Kind> };
