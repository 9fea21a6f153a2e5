import type { Position } from 'geojson';
import { createContext, type ReactNode } from 'react';

/** How the sharing of a record is counted. */
export interface ShareEvents {
  tapped: () => unknown;
  failure: (reason: string) => unknown;
  success: () => unknown;
}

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
  /** For a record of which analytics hears more than stands here. */
  events?: ShareEvents;
}

/** Shares a record and counts it. Filled by the app's shell; without it there is no share button. */
export const ShareEntityContext = createContext<((entity: ShareEntity) => void) | undefined>(undefined);

/** Puts the share button into what explains it. */
export const ShareTipContext = createContext((button: ReactNode) => button);
