import type { Route } from '@libs/common/records/Route';
import type { TrackedWrite } from '@libs/data-access/client/trackedWrite';
import { createContext, useContext } from 'react';

/** The trip that a route was made for. Its write went out behind that of the route. */
export interface RouteTrip {
  uuid: string;
  answered: Promise<unknown>;
}

interface HandOffOptions {
  source?: 'post_track' | 'post_measure';
  entryPath?: string;
  trip?: RouteTrip;
}

/** All that routes ask of the trip journal. */
export interface TripJournal {
  /** The trip that waits for the route which is being measured. A recording knows its trip by itself. */
  waitingTrip: () => string | null;
  /** Puts a new route into a trip. Journalled together with the route, it outlasts the end of the app. */
  intoTrip: (route: Route & { uuid: string }, tripUuid: string) => TrackedWrite;
  /**
   * Takes a route that was just recorded or measured: to the trip that it was made for, or else into the form of a
   * new trip.
   */
  handOffRouteToJournal: (routeUuid: string, options?: HandOffOptions) => Promise<void>;
  /** Opens the form of a new trip along a saved route. */
  navigateToJournalForm: (routeUuid: string) => void;
}

/**
 * The journal builds on routes, so it fills this from above, in the app's providers. In a brand that logs catches a new
 * route opens on the map, and nothing offers to log a trip.
 */
export const TripJournalContext = createContext<TripJournal | undefined>(undefined);

export const useTripJournal = () => useContext(TripJournalContext);
