import { sampleUser, type User, tokenFor } from './data/users';
import { graphql } from './index';

/** Sends a query as the app does, for a user or with a token. */
export const send = async (query: string, variables: object = {}, caller?: User | string) => {
  const authorization = typeof caller === 'object' ? tokenFor(caller) : caller;
  const response = await graphql.fetch('http://backend/api', {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(authorization && { authorization }) },
    body: JSON.stringify({ query, variables }),
  });
  // oxlint-disable-next-line typescript/no-explicit-any -- each test knows what it asked for
  return (await response.json()) as { data?: any; errors?: { message: string }[] };
};

/** What the one field of an answer holds; an error is thrown. */
export const ask = async <Answer = never>(query: string, variables: object = {}, user = sampleUser()) => {
  const { data, errors } = await send(query, variables, user);
  if (errors) throw new Error(errors[0]!.message);
  return Object.values(data)[0] as Answer;
};
