import { simulation } from '@libs/platform/simulator';
import { vi } from 'vitest';

import { graphql } from '../local-backend/graphql';
import { resetStore } from '../local-backend/graphql/store';
import { ask, send } from '../local-backend/graphql/testing';

export { gaugeById } from '../local-backend/graphql/data/gauges';
export { sampleUser, tokenFor } from '../local-backend/graphql/data/users';
export { ask, send };

interface Sent {
  /** Of the operation; one without a name goes by its first field. */
  name: string;
  // oxlint-disable-next-line typescript/no-explicit-any -- each test knows what it sent
  variables: any;
}

/** Lets the app's requests to `/api` reach the local backend, fresh with its sample data. All others find nothing. */
export const connectBackend = () => {
  resetStore();
  simulation.setState({ online: true });
  const requests: Sent[] = [];
  const refused = new Map<string, object>();
  const lost = new Set<string>();
  vi.stubGlobal('fetch', async (url: string, { headers, body }: RequestInit = {}) => {
    if (!String(url).endsWith('/api')) return new Response(null, { status: 404 });
    const { operationName, query, variables } = JSON.parse(body as string);
    const name = operationName ?? /\{\s*(\w+)/.exec(query)?.[1];
    requests.push({ name, variables });
    const refusal = refused.get(name);
    if (refusal) return Response.json(refusal);
    const answer = await graphql.fetch('http://backend/api', {
      method: 'POST',
      headers: Object.fromEntries(new Headers(headers)),
      body: body as string,
    });
    const reply = await answer.json();
    if (lost.delete(name)) throw new TypeError('Network request failed');
    return Response.json(reply);
  });
  return {
    /** The variables of each request of that operation so far. */
    sent: (name: string) => requests.filter((sent) => sent.name === name).map((sent) => sent.variables),
    /** From now on, until the returned function is called. With a message, or with data that say it silently. */
    refuse: (name: string, how: string | object = 'Refused.') => {
      refused.set(name, typeof how === 'string' ? { errors: [{ message: how }] } : { data: how });
      return () => void refused.delete(name);
    },
    /** The backend does what the next request of that operation asks for, but its answer never arrives. */
    loseAnswer: (name: string) => void lost.add(name),
    setOnline: (online: boolean) => simulation.setState({ online }),
  };
};

/** The token of somebody who has nothing yet, not even a name. */
export const newUserToken = (): Promise<string> =>
  ask('mutation ($email: String!) { createNewUser(email: $email, password: "river-time") }', {
    email: `ada-${crypto.randomUUID()}@tandrel.example`,
  });
