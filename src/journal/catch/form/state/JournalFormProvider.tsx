import { zodResolver } from '@hookform/resolvers/zod';
import { type ReactNode, useState } from 'react';
import {
  FormProvider,
  type Resolver,
  useForm,
  useFormContext,
  type UseFormReturn,
  useWatch,
} from 'react-hook-form';

import { type FieldName, journalFormSchema, type JournalFormValues } from './journalFormSchema';
import { type CatchEntry, startingValues } from './startingValues';

export type CatchForm = UseFormReturn<JournalFormValues>;

const resolver = zodResolver(journalFormSchema) as Resolver<JournalFormValues>;

/** The values that all screens of the catch form share, for one opening of it. */
export const JournalFormProvider = ({
  initialParams,
  children,
}: {
  initialParams?: CatchEntry;
  children: ReactNode;
}) => {
  const [defaultValues] = useState(() => startingValues(initialParams));
  return <FormProvider {...useForm({ defaultValues, resolver })}>{children}</FormProvider>;
};

export const useJournalForm = () => useFormContext<JournalFormValues>();

/** One field's value; only its changes draw the caller again. */
export const useField = <Name extends FieldName>(name: Name) =>
  useWatch<JournalFormValues>({ name, exact: true }) as JournalFormValues[Name];

/** After a failed save, a field that is set loses its message like one that is typed in. */
export const setFields = (form: CatchForm, fields: Partial<JournalFormValues>) => {
  for (const [name, value] of Object.entries(fields) as [FieldName, never][])
    form.setValue(name, value, { shouldValidate: form.getFieldState(name).invalid });
};
