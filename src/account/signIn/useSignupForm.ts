import { ampli } from '@libs/data-access/ampli';
import { trackSignupSuccess } from '@libs/data-access/ampli/trackSignupSuccess';
import { useState } from 'react';

import { getUserFromToken } from '@/account/model/getUserFromToken';
import { errorTypes, handleError, signInFailure } from '@/account/model/handleError';
import { useUser } from '@/account/model/UserContext';

import { type Credentials, signupSchema } from './authSchemas';
import { LOGIN_TEXT, postCredentials, SIGNUP_TEXT } from './postCredentials';
import { useAuthForm } from './useAuthForm';

const emailExists = 'An account with this email already exists. Please log in or reset your password.';

export const useSignupForm = () => {
  const { login } = useUser();
  const { setFormError, ...state } = useAuthForm(signupSchema, { email: '', password: '' });
  const [showLoginLink, setShowLoginLink] = useState(false);

  /** Many who have an account forget about it, and choose the same password again. */
  const logInInstead = async (values: Credentials) => {
    const { data } = await postCredentials(LOGIN_TEXT, values).catch(() => ({ data: undefined }));
    if (data?.login) {
      await login(data.login);
      ampli.loginSuccess({ type: 'email' });
      return true;
    }
    setFormError(emailExists);
    setShowLoginLink(true);
    return false;
  };

  /** Whether the user is signed in now. */
  const handleSignupSubmit = async (values: Credentials) => {
    setFormError('');
    setShowLoginLink(false);
    try {
      const { data, errors } = await postCredentials(SIGNUP_TEXT, values);
      const token = data?.createNewUser;
      if (token) {
        await login(token);
        trackSignupSuccess({ type: 'email' }, getUserFromToken(token));
        return true;
      }
      if (!errors?.length) return false;

      const refusals: string[] = [];
      handleError({ graphQLErrors: errors }, (_, messages) => refusals.push(...messages));
      if (refusals.some((message) => message.includes('email already exists'))) {
        ampli.signupError({ message: errorTypes.EMAIL_EXISTS });
        return await logInInstead(values);
      }
      setFormError('Error while signing up.');
      ampli.signupError({ message: errorTypes.UNKNOWN_ERROR });
    } catch (error) {
      setFormError(signInFailure(error));
    }
    return false;
  };
  return { ...state, showLoginLink, handleSignupSubmit };
};
