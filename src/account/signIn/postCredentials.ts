import { abortAfter } from '@libs/platform/pause';
import { settings } from '@libs/settings';

import type { Credentials } from './authSchemas';

export const LOGIN_TEXT =
  'mutation ($email: String!, $password: String!, $survey: String) {\n  login(email: $email, password: $password, survey: $survey)\n}';
export const SIGNUP_TEXT =
  'mutation ( $email: String!,$password: String!,$survey: String,$accountOrigin: String,) {\n createNewUser(email: $email,password: $password,survey: $survey,accountOrigin: $accountOrigin)\n}';

/** A connection can die without either end being told. */
const TIME_LIMIT = 20_000;

export class NoConnection extends Error {}

interface Reply {
  data?: { login?: string | null; createNewUser?: string | null } | null;
  errors?: { message: string }[];
}

/**
 * Goes past the GraphQL client: somebody who waits for the app to open needs an answer now, and a password must
 * not stand in a queue until there is a signal.
 */
export const postCredentials = async (query: string, { email, password }: Credentials): Promise<Reply> => {
  const post = async (signal: AbortSignal) => {
    const response = await fetch(`${settings.backend}/api`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ variables: { email, password }, query }),
      signal,
    });
    return response.text();
  };
  const text = await abortAfter(TIME_LIMIT, post).catch((cause) => {
    throw new NoConnection('The server could not be reached.', { cause });
  });
  return JSON.parse(text);
};
