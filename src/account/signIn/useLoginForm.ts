import { ampli } from '@libs/data-access/ampli';

import { ERRORTYPES, errorTypes, handleError, signInFailure } from '@/account/model/handleError';
import { useUser } from '@/account/model/UserContext';

import { type Credentials, loginSchema } from './authSchemas';
import { LOGIN_TEXT, NoConnection, postCredentials } from './postCredentials';
import { offlineText, useAuthForm } from './useAuthForm';

const trackRefusal = (messages: string[]) => {
  const says = (text: string) => messages.some((message) => message.includes(text));
  if (says("Email address doesn't exist")) ampli.loginError({ message: errorTypes.UNKNOWN_USER });
  else if (says('Incorrect email/password')) ampli.loginError({ message: errorTypes.INVALID_COMBINATION });
};

export const useLoginForm = () => {
  const { login } = useUser();
  const { setFormError, ...state } = useAuthForm(loginSchema, { email: '', password: '' });

  /** Whether the user is signed in now. */
  const handleLoginSubmit = async (values: Credentials) => {
    try {
      const { data, errors } = await postCredentials(LOGIN_TEXT, values);
      if (data?.login) {
        await login(data.login);
        ampli.loginSuccess({ type: 'email' });
        return true;
      }
      if (errors?.length) {
        handleError({ graphQLErrors: errors }, (type, messages) => {
          if (type === ERRORTYPES.GRAPHQL) trackRefusal(messages);
          // Whether an address has an account is nobody else's business.
          setFormError('Invalid email/password combination');
        });
      }
    } catch (error) {
      setFormError(
        error instanceof NoConnection ? offlineText : signInFailure(error, 'Could not log in at this time'),
      );
    }
    return false;
  };
  return { ...state, handleLoginSubmit };
};
