/** Used by browser twins only: large values under text keys, kept over a reload. */
interface BrowserTable<Value> {
  get: (key: string) => Promise<Value | undefined>;
  set: (key: string, value: Value) => Promise<void>;
  delete: (key: string) => Promise<void>;
}

const resultOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result));
    request.addEventListener('error', () =>
      reject(request.error ?? new Error('The browser stored nothing.')),
    );
  });

const openDatabase = (name: string) => {
  const request = indexedDB.open(`platform-${name}`, 1);
  request.addEventListener('upgradeneeded', () => request.result.createObjectStore(name));
  return resultOf(request);
};

/** Where a browser offers no database (some private windows), values last until the page closes. */
const memoryTable = <Value>(): BrowserTable<Value> => {
  const values = new Map<string, Value>();
  return {
    get: async (key) => values.get(key),
    set: async (key, value) => void values.set(key, value),
    delete: async (key) => void values.delete(key),
  };
};

const databaseTable = <Value>(name: string, database: IDBDatabase): BrowserTable<Value> => {
  const table = (mode: IDBTransactionMode) => database.transaction(name, mode).objectStore(name);
  /** A value is safe when its transaction is complete, not when the request has succeeded. */
  const write = (change: (store: IDBObjectStore) => void) =>
    new Promise<void>((resolve, reject) => {
      const store = table('readwrite');
      change(store);
      store.transaction.addEventListener('complete', () => resolve());
      store.transaction.addEventListener('abort', () => reject(store.transaction.error));
    });
  return {
    get: (key) => resultOf<Value | undefined>(table('readonly').get(key)),
    set: (key, value) => write((store) => store.put(value, key)),
    delete: (key) => write((store) => store.delete(key)),
  };
};

/** Opens when it is first used. */
export const browserTable = <Value>(name: string): BrowserTable<Value> => {
  let opened: Promise<BrowserTable<Value>> | undefined;
  const open = () => {
    opened ??=
      typeof indexedDB === 'undefined'
        ? Promise.resolve(memoryTable<Value>())
        : openDatabase(name).then(
            (database) => databaseTable<Value>(name, database),
            () => memoryTable<Value>(),
          );
    return opened;
  };
  return {
    get: async (key) => (await open()).get(key),
    set: async (key, value) => (await open()).set(key, value),
    delete: async (key) => (await open()).delete(key),
  };
};
