import { areValidCoordinates } from '@libs/common/geo/coordinates';
import type {
  ConservationObservationFragment,
  ZuzIzodOrezedadObservationFragment,
} from '@libs/data-access/generated/graphql';

/** To whom analytics count an observation. */
export const ConservationOrganizationEnum = {
  PUBLIC: 'public',
  DIVO: 'divo',
  ZUZADEZA: 'zuz-adeza',
} as const;
export type Organization = (typeof ConservationOrganizationEnum)[keyof typeof ConservationOrganizationEnum];

type Fields<Fragment> = Partial<Omit<Fragment, '__typename' | 'waterClarity'>>;

/** Of either programme. Temperatures are in °F and lengths in feet. */
export type Observation = Fields<ConservationObservationFragment> &
  Fields<ZuzIzodOrezedadObservationFragment> & {
    uuid: string;
    waterClarity?: string | number | null;
    /** The server takes these two, but has no field that brings them back. */
    waterDepthScale?: number | null;
    riverWidthScale?: number | null;
  };

/** What one user observed at one place. A single observation has no `groupId`. */
export interface ObservationGroup {
  count?: number | null;
  createdOn?: string | null;
  groupId?: string | null;
  items?: readonly Observation[] | null;
}

export const placeOf = (observation?: Observation) => {
  const coordinates = observation?.geom?.coordinates;
  return areValidCoordinates(coordinates) ? coordinates : undefined;
};

export const textsOf = (list?: readonly (string | null)[] | null) =>
  (list ?? []).filter((text): text is string => !!text);
