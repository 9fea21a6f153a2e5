import type { Coordinates } from '@libs/common/geo/coordinates';

import type { FormParams } from './formValues';
import type { ObservationGroup } from './observation';

/** Of "SelectLocation", when any point will do. Without them the user chooses one of the programme's sites. */
export interface FreePlaceParams {
  context: 'Conservation';
  toastMessage: string;
  coords?: Coordinates;
}

export type FormPage = 'Form' | 'ConservationFormLegacy';

export type SelectorRoute =
  | 'SmellSelector'
  | 'HatchesSelector'
  | 'ConcernsSelector'
  | 'AlgaeColorSelector'
  | 'FishHabitatsSelector'
  | 'HatcherySpeciesSelector'
  | 'NonHatcherySpeciesSelector';

/** Not among the app's routes: the catch form has screens of the same names. */
export type ObservationFormRoutes = Record<FormPage, FormParams | undefined> &
  Record<SelectorRoute, undefined> & { SelectLocation: FreePlaceParams | undefined };

/** The form's parameters may also stand beside `screen`. */
type FormOpening = (FormParams & { screen?: FormPage; params?: FormParams }) | undefined;

declare global {
  interface AppRoutes {
    ObservationStack: FormOpening;
    ZuzIzodOrezedadStack: FormOpening;
    ConservationDetails: { data: ObservationGroup };
    ZuzIzodOrezedadDetails: { data: ObservationGroup };
    ObservationsList: undefined;
    ZuzIzodOrezedadList: undefined;
  }
}
