// One start of the app for `npm run bench`: startOnce.ts record|measure SYSTEM BRAND FILE [MORE CATCHES]. The file keeps
// what a phone keeps, the backend's replies and the compiled code.
import { randomUUID } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { deserialize, serialize } from 'node:v8';

import type { Answer } from './backend';
import type { Stores, System } from './nativeModules';
import { readBundle, startPhone } from './startPhone';
import { createUser } from './user';
import type { NativeView } from './views';

interface Kept {
  stores: Stores;
  replies: Map<string, Awaited<ReturnType<Answer>>>;
  code?: Buffer;
}

const [mode, system, brand, file, moreCatches] = process.argv.slice(2) as [
  string,
  System,
  string,
  string,
  string?,
];
const kept: Kept = existsSync(file)
  ? deserialize(readFileSync(file))
  : { stores: new Map(), replies: new Map() };
const { stores, replies } = kept;
const keep = () => writeFileSync(file, serialize(kept));
const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** The first time it signs in. Afterwards it keeps what the backend replies to a start. */
const record = async () => {
  const { localBackend } = await import('./backend');
  const { catches } = await import('../../local-backend/graphql/data/catches');
  const known = catches.all();
  for (let index = 0; index < Number(moreCatches ?? 0); index += 1)
    catches.put({ ...known[index % known.length]!, uuid: randomUUID() });
  const answer: Answer = async (request) => {
    const reply = await localBackend(request);
    replies.set(request.body, reply);
    return reply;
  };
  const isSignedIn = [...stores.values()].some(({ values }) => values.has('accessToken'));
  const phone = startPhone({ system, bundle: readBundle(system, brand), stores, answer });
  const { until, signIn } = createUser(phone);
  await until('The first screen', () => phone.app.navigationRef.isReady());
  if (!isSignedIn) await signIn(brand);
  // All that a start asks for is there, and then stored.
  await wait(5000);
  phone.hide();
  await wait(1000);
  if (phone.problems.length > 0) throw new Error(phone.problems.join('\n'));
  keep();
};

/** Tells the processor's milliseconds from the first line of the app to the commit with the map. */
const measure = async () => {
  const bundle = readBundle(system, brand, kept.code);
  const silence = { status: 503, text: '' };
  const answer: Answer = async ({ body }) => replies.get(body) ?? silence;
  const before = process.cpuUsage();
  const work = await new Promise<NodeJS.CpuUsage>((resolve) => {
    const onDrawn = (views: NativeView[]) =>
      views.some(({ name }) => name === 'RNMBXMapView') && resolve(process.cpuUsage(before));
    startPhone({ system, bundle, stores, answer, onDrawn });
  });
  console.log((work.user + work.system) / 1000);
  if (kept.code && !bundle.cachedDataRejected) return;
  await wait(2000);
  kept.code = bundle.createCachedData();
  keep();
};

void (mode === 'record' ? record() : measure()).then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
