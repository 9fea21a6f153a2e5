/**
 * For tests: starts the data layer as often as they like, over the same stored values and the same server, and
 * can stop it after any step, as when the phone ends the app.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { vi } from 'vitest';

interface Request {
  /** The user whose token came along. */
  user: string | null;
  name: string;
  variables: Record<string, unknown>;
}

type Answer = (request: Request) => Promise<unknown> | unknown;

const never = new Promise<never>(() => undefined);

/** `answer` gives a request's result, or throws when no answer reaches the phone. */
export const createPhone = (answer: Answer) => {
  /** The host is the run's number: what a stopped run still sends must not arrive. */
  const runs = new Map<string, { step: () => boolean }>();

  vi.stubGlobal('fetch', async (url: string, { headers, body }: { headers: Headers; body: string }) => {
    const run = runs.get(new URL(url).host);
    if (!run?.step()) return never;
    const { operationName, variables } = JSON.parse(body);
    const user = new Headers(headers).get('authorization');
    const result = await answer({ user, name: operationName, variables });
    if (!run.step()) return never;
    return result instanceof Response ? result : Response.json(result);
  });

  /** Starts the app; with `lastStep`, it ends after that many writes, requests and answers. */
  const start = async (lastStep = Infinity) => {
    const host = `run-${runs.size + 1}`;
    let steps = 0;
    const run = { step: () => ++steps <= lastStep };
    runs.set(host, run);

    vi.resetModules();
    vi.doMock('@libs/settings', async (original) => {
      const { settings } = await original<typeof import('@libs/settings')>();
      return { settings: { ...settings, backend: `http://${host}` } };
    });
    vi.doMock('@libs/platform/keyValueStore', async (original) => {
      const { keyValueStore } = await original<typeof import('@libs/platform/keyValueStore')>();
      const set: typeof keyValueStore.set = (key, value) => {
        if (!run.step()) throw new Error('The app has ended.');
        keyValueStore.set(key, value);
      };
      return { keyValueStore: { ...keyValueStore, set } };
    });

    const { initializeApolloClient } = await import('./initializeApolloClient');
    const { restorePersistedOperations } = await import('./useRestorePersistedOperations');
    const session = await import('./session');
    const { Storage } = await import('../storage/storage');
    const { sendTracked } = await import('./trackedWrite');
    const journal = await import('./journal');
    const { simulation } = await import('@libs/platform/simulator');
    const client = await initializeApolloClient();
    restorePersistedOperations(client);
    return {
      client,
      storage: Storage,
      journalled: () => Object.values(journal.loadOperationsFromStorage()),
      isCreateJournalled: journal.isCreateJournalled,
      setOnline: (online: boolean) => simulation.setState({ online }),
      /** The server takes the token for the user's name. */
      signIn: (user: string | null, token = user) => {
        if (token) Storage.setItem('accessToken', token);
        else Storage.removeItem('accessToken');
        session.setSignedInUser(user);
      },
      send: <Data, Variables extends Record<string, unknown>>(
        document: TypedDocumentNode<Data, Variables>,
        variables: Variables,
        options?: { allowNulls?: boolean },
      ) => sendTracked(client, document, variables, options),
      /** Whether it has come to its last step. */
      hasEnded: () => steps > lastStep,
      end: () => {
        steps = Infinity;
      },
    };
  };
  return { start };
};
