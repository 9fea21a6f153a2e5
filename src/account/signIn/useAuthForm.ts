import { zodResolver } from '@hookform/resolvers/zod';
import { onConnectivityChange } from '@libs/platform/network/connectivity';
import { useEffect, useState } from 'react';
import { type DefaultValues, type FieldValues, useForm } from 'react-hook-form';
import type { ZodType } from 'zod';

/** Stands until the connection is back. */
export const offlineText = 'Could not connect to internet.';

/** What the sign-in forms have in common. */
export const useAuthForm = <Values extends FieldValues>(
  schema: ZodType<Values, Values>,
  defaultValues: DefaultValues<Values>,
) => {
  const form = useForm<Values>({ resolver: zodResolver(schema), defaultValues });
  const [formError, setFormError] = useState('');
  const [showPassword, setShowPassword] = useState(false);
  useEffect(
    () =>
      onConnectivityChange((isOnline) =>
        setFormError((error) => (isOnline && error === offlineText ? '' : error)),
      ),
    [],
  );
  return {
    form,
    loading: form.formState.isSubmitting,
    formError,
    setFormError,
    showPassword,
    toggleShowPassword: () => setShowPassword((shown) => !shown),
  };
};
