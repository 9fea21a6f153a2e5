import { simulation } from '@libs/platform/simulator';
import { vi } from 'vitest';

import { graphql } from '../local-backend/graphql';
import { resetStore } from '../local-backend/graphql/store';
import { ask, send } from '../local-backend/graphql/testing';

export { gaugeById } from '../local-backend/graphql/data/gauges';
export { sampleUser, tokenFor } from '../local-backend/graphql/data/users';
export { addSpatialFile } from '../local-backend/uploads/addSpatialFile';
export { ask, send };

interface Sent {
  /** Of the operation; one without a name goes by its first field. */
  name: string;
  // oxlint-disable-next-line typescript/no-explicit-any -- each test knows what it sent
  variables: any;
}

let waiting = 0;
/** Until the app has all answers. One that is still on its way may change what the test does next. */
const answered = () => {
  let quiet = 0;
  const check = () => {
    quiet = waiting > 0 ? 0 : quiet + 1;
    if (quiet < 3) throw new Error('Requests are on their way.');
  };
  return vi.waitFor(check, { interval: 20 });
};
// What the last test's app does after an answer, such as closing a form, would happen to the next test's.
afterEach(answered);

/** Lets the app's requests to `/api` reach the local backend, fresh with its sample data. All others find nothing. */
export const connectBackend = () => {
  resetStore();
  simulation.setState({ online: true });
  const requests: Sent[] = [];
  const refused = new Map<string, object>();
  const lost = new Set<string>();
  const answer = async ({ headers, body }: RequestInit) => {
    const { operationName, query, variables } = JSON.parse(body as string);
    const name = operationName ?? /\{\s*(\w+)/.exec(query)?.[1];
    requests.push({ name, variables });
    const refusal = refused.get(name);
    if (refusal) return Response.json(refusal);
    const response = await graphql.fetch('http://backend/api', {
      method: 'POST',
      headers: Object.fromEntries(new Headers(headers)),
      body: body as string,
    });
    const reply = await response.json();
    if (lost.delete(name)) throw new TypeError('Network request failed');
    return Response.json(reply);
  };
  vi.stubGlobal('fetch', async (url: string, request: RequestInit = {}) => {
    if (!String(url).endsWith('/api')) return new Response(null, { status: 404 });
    waiting += 1;
    return answer(request).finally(() => (waiting -= 1));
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
    answered,
    setOnline: (online: boolean) => simulation.setState({ online }),
  };
};

/** The token of somebody who has nothing yet, not even a name. */
export const newUserToken = (): Promise<string> =>
  ask('mutation ($email: String!) { createNewUser(email: $email, password: "river-time") }', {
    email: `ada-${crypto.randomUUID()}@tandrel.example`,
  });
