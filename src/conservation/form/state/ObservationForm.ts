import type { Feature } from 'geojson';
import { type ComponentType, createContext, useContext } from 'react';
import { useFormState, useWatch } from 'react-hook-form';

import { type FormParams, type ObservationValues, positionOf } from '@/conservation/model/formValues';
import type { Organization } from '@/conservation/model/observation';
import type { FormKind } from '@/conservation/programmes/FormKind';

import type { Condition } from './createAutoFill';

/** Draws a programme's sites. The map's layers stand above this feature, so the app hands it in. */
export type SitesLayer = ComponentType<{ onPress?: (site: Feature) => void }>;

export interface ObservationForm {
  kind: FormKind;
  params: FormParams;
  organization: Organization;
  SitesLayer: SitesLayer;
  isEditing: boolean;
  isSaving: boolean;
  /** As the form opened. */
  start: ObservationValues;
  get: () => ObservationValues;
  set: (values: Partial<ObservationValues>) => void;
  submit: () => void;
  isFetching: Record<Condition, boolean>;
  refresh: (condition: Condition) => void;
}

export const ObservationFormContext = createContext<ObservationForm | undefined>(undefined);

export const useObservationForm = () => {
  const form = useContext(ObservationFormContext);
  if (!form) throw new Error('useObservationForm must be used within an ObservationFormProvider');
  return form;
};

export const useValue = <Name extends keyof ObservationValues>(name: Name) =>
  useWatch({ name }) as ObservationValues[Name];

export const useError = (name: keyof ObservationValues) =>
  useFormState<ObservationValues>().errors[name]?.message;

export const usePosition = () =>
  positionOf({ longitude: useValue('longitude'), latitude: useValue('latitude') });
