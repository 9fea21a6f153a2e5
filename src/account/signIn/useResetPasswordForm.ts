import { useMutation } from '@apollo/client/react';
import { ampli } from '@libs/data-access/ampli';
import { RESET_PASSWORD_EMAIL } from '@libs/data-access/operations/account';
import { isOnline } from '@libs/platform/network/connectivity';
import { pause } from '@libs/platform/pause';
import { useState } from 'react';

import { ERRORTYPES, handleError } from '@/account/model/handleError';

import { resetPasswordSchema } from './authSchemas';
import { offlineText, useAuthForm } from './useAuthForm';

const TIME_TO_READ = 2000;

export const useResetPasswordForm = (onDone: () => void) => {
  const [sendEmail] = useMutation(RESET_PASSWORD_EMAIL);
  const { form, loading, formError, setFormError } = useAuthForm(resetPasswordSchema, { email: '' });
  const [formSuccessMessage, setFormSuccessMessage] = useState('');

  const handleResetPasswordSubmit = async ({ email }: { email: string }) => {
    // The client would keep the request until there is a signal, and the form would wait with it.
    if (!isOnline()) return setFormError(offlineText);
    try {
      await sendEmail({ variables: { email } });
    } catch (error) {
      return handleError(error as Error, (type) =>
        setFormError(type === ERRORTYPES.GRAPHQL ? 'Invalid Email' : offlineText),
      );
    }
    ampli.loginPasswordResetSuccess();
    setFormError('');
    setFormSuccessMessage('Email sent successfully!');
    await pause(TIME_TO_READ);
    setFormSuccessMessage('');
    onDone();
  };
  return { form, loading, formError, formSuccessMessage, handleResetPasswordSubmit };
};
