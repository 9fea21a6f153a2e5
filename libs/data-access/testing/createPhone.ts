/**
 * For tests: starts the data layer as often as they like, over the same stored values and the same server, and
 * can stop it after any step, as when the phone ends the app.
 */
import type { AppStateName } from '@libs/platform/device/appState';
import { vi } from 'vitest';

import { isCreation } from '../client/namedRecords';
import type { SaveOptions } from '../saving/saveRecord';
import type { Journalled } from '../updaters/updaterOf';

interface Request {
  /** The user whose token came along. */
  user: string | null;
  /** The operation's, or the address to which a file is sent. */
  name: string;
  variables: Record<string, unknown>;
  query?: string;
  file?: Blob;
  /** Leads back here, for addresses in answers. */
  origin: string;
}

type Answer = (request: Request) => Promise<unknown> | unknown;

const never = new Promise<never>(() => undefined);

/** Of all phones, so that a test never hears from the runs of the one before. */
let runsSoFar = 0;

/**
 * `answer` gives a request's result, or throws when no answer reaches the phone. Who the user is, the server knows by
 * itself, unless `answer` is to say that too.
 */
export const createPhone = (answer: Answer, { uploadBackoff = 0, answersUser = false } = {}) => {
  /** The host is the run's number: what a stopped run still sends must not arrive. */
  const runs = new Map<string, { step: () => boolean }>();

  /** Outlives the runs, as the phone's disk does. */
  const files = new Map<string, unknown>();

  /** The losses that its users were told of. */
  const told: string[] = [];
  /** While it is full, no stored value can grow. */
  const store = { isFull: false };

  const exchange = async (url: string, { headers, body }: RequestInit) => {
    const { host, origin, pathname } = new URL(url);
    const run = runs.get(host);
    if (!run?.step()) return never;
    const user = new Headers(headers).get('authorization');
    const { operationName: name, ...sent } =
      typeof body === 'string' ? JSON.parse(body) : { operationName: pathname, variables: {}, file: body };
    const result =
      name === 'AppUser' && !answersUser
        ? { data: { appUser: { id: user } } }
        : await answer({ user, name, origin, ...sent });
    if (!run.step()) return never;
    return result instanceof Response ? result : Response.json(result);
  };
  vi.stubGlobal(
    'fetch',
    (url: string, request: RequestInit) =>
      new Promise((resolve, reject) => {
        request.signal?.addEventListener('abort', () => reject(request.signal?.reason));
        exchange(url, request).then(resolve, reject);
      }),
  );

  /** Starts the app; with `endsAfter`, it ends after that many writes, requests and answers. */
  const start = async (endsAfter = Infinity) => {
    let lastStep = endsAfter;
    const host = `run-${++runsSoFar}`;
    let steps = 0;
    const run = { step: () => ++steps <= lastStep };
    runs.set(host, run);

    vi.resetModules();
    vi.doMock('@libs/settings', async (original) => {
      const { settings } = await original<typeof import('@libs/settings')>();
      return { settings: { ...settings, backend: `http://${host}` } };
    });
    vi.doMock('@libs/platform/storage/keyValueStore', async (original) => {
      const { keyValueStore } = await original<typeof import('@libs/platform/storage/keyValueStore')>();
      const set: typeof keyValueStore.set = (key, value) => {
        if (!run.step()) throw new Error('The app has ended.');
        if (store.isFull && String(value).length > (keyValueStore.getString(key)?.length ?? 0))
          throw new Error('The store is full.');
        keyValueStore.set(key, value);
      };
      const remove = (key: string) => void (run.step() && keyValueStore.delete(key));
      return { keyValueStore: { ...keyValueStore, set, delete: remove } };
    });
    vi.doMock('@libs/platform/storage/browserTable', async (original) => {
      const { browserTable } = await original<typeof import('@libs/platform/storage/browserTable')>();
      const disk = {
        get: async (key: string) => files.get(key),
        set: async (key: string, value: unknown) => (run.step() ? void files.set(key, value) : never),
        delete: async (key: string) => (run.step() ? void files.delete(key) : never),
      };
      return { browserTable: (name: string) => (name === 'files' ? disk : browserTable(name)) };
    });

    const { initializeApolloClient } = await import('../client/initializeApolloClient');
    const { clearAllLocalStorageAndCache } = await import('../client/clearAllLocalStorageAndCache');
    const { restorePersistedOperations } = await import('../client/useRestorePersistedOperations');
    const session = await import('../client/session');
    const { Storage } = await import('../storage/storage');
    const { sendTracked } = await import('../client/trackedWrite');
    const journal = await import('../client/journal');
    const { simulation } = await import('@libs/platform/simulator');
    const { FileUploadQueue } = await import('../uploads/FileUploadQueue');
    const { openWhenReady } = await import('../uploads/openWhenReady');
    const { saveRecord } = await import('../saving/saveRecord');
    const { onLoss } = await import('../client/losses');
    onLoss((text) => steps <= lastStep && told.push(...text.split('\n')));
    const client = await initializeApolloClient();
    restorePersistedOperations(client);
    const uploads = new FileUploadQueue(client, 5, uploadBackoff);
    openWhenReady(uploads);
    return {
      client,
      uploads,
      storage: Storage,
      journalled: () => Object.values(journal.loadOperationsFromStorage()),
      isCreateJournalled: (uuid: string) => journal.journalledRecords(isCreation).has(uuid),
      setOnline: (online: boolean) => simulation.setState({ online }),
      setAppState: (appState: AppStateName) => simulation.setState({ appState }),
      /** The server takes the token for the user's name. */
      signIn: (user: string | null, token = user) => {
        if (token) Storage.setItem('accessToken', token);
        else Storage.removeItem('accessToken');
        session.setSignedInUser(user);
      },
      setUser: session.setSignedInUser,
      deleteAccount: session.deletedAccounts.send,
      /** The rest of a sign-out. */
      forget: () => clearAllLocalStorageAndCache(client),
      send: <Data, Variables extends Record<string, unknown>>(
        document: Journalled<Data, Variables>,
        variables: Variables,
        options?: Parameters<typeof sendTracked>[3],
      ) => sendTracked(client, document, variables, options),
      save: <Data, Variables extends Record<string, unknown>>(
        uuid: string,
        document: Journalled<Data, Variables>,
        variables: NoInfer<Variables>,
        options?: SaveOptions<NoInfer<Variables>>,
      ) => saveRecord({ client, queue: uploads, uuid }, document, variables, options),
      /** Whether it has come to its last step. */
      hasEnded: () => steps > lastStep,
      liveOn: () => {
        lastStep = Infinity;
      },
      end: () => {
        lastStep = -1;
      },
    };
  };
  return { start, files, store, told };
};
