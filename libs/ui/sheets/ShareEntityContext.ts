import type { Position } from 'geojson';
import { createContext } from 'react';

/** A record that others can open by a link. */
export interface ShareEntity {
  /** Its kind and its id, as in "route/…". */
  deeplinkPath: string;
  /** The kind in the words of the message: "paddling route". */
  type: string;
  title?: string;
  coordinates?: Position;
  /** Waters only. */
  entityNumericId?: number;
  /** Waters only. */
  entityUuid?: string;
}

/** Shares a record and counts it. Filled by the app's shell; without it there is no share button. */
export const ShareEntityContext = createContext<((entity: ShareEntity) => void) | undefined>(undefined);
