import type { RefObject } from 'react';

/** What any drawer can be told from outside. */
export interface SheetHandle {
  present: () => void;
  close: () => void;
  snapToIndex: (index: number) => void;
}

/** Its current value is the drawer, or nothing while there is none. */
export type SheetRef = RefObject<SheetHandle | null>;
