import { type User, tokenFor } from './data/users';
import { graphql } from './index';

/** Sends a query as the app does. */
export const send = async (query: string, variables: object = {}, user?: User) => {
  const response = await graphql.fetch('http://backend/api', {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(user && { authorization: tokenFor(user) }) },
    body: JSON.stringify({ query, variables }),
  });
  // oxlint-disable-next-line typescript/no-explicit-any -- each test knows what it asked for
  return (await response.json()) as { data?: any; errors?: { message: string }[] };
};
