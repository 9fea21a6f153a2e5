import type { GetRoutesQuery, JournalEntryFieldsFragment } from '@libs/data-access/generated/graphql';
import type { PlainRoute, RouteName } from '@libs/ui/navigation/routes';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

export type Trip = JournalEntryFieldsFragment;
export type SavedRoute = GetRoutesQuery['routes'][number];
export type PickedRoute = Pick<
  SavedRoute,
  'uuid' | 'title' | 'geom' | 'startTime' | 'endTime' | 'distance' | 'speed'
>;

export interface JournalFormParams {
  /** No screen opens "edit": a saved trip is edited on its own page. */
  mode?: 'create' | 'post-track' | 'edit';
  /** The trip to edit; in the other modes, a refused one to begin with. */
  entryUuid?: string;
  routeUuid?: string;
  /** How the trip was begun, for analytics. */
  entryPath?: string;
  focusField?: 'notes' | 'route' | 'details';
}

/** Not among the app's routes, where "JournalForm" is the catch form: from outside, name the tab. */
export type JournalRoutes = {
  JournalList:
    | { showBack?: boolean; returnTo?: PlainRoute | { name: RouteName; params?: object } }
    | undefined;
  JournalDetail: { entryUuid: string; source?: string };
  JournalForm: JournalFormParams | undefined;
};

export type JournalScreenProps<Name extends keyof JournalRoutes> = NativeStackScreenProps<
  JournalRoutes,
  Name
>;
