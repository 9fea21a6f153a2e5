// oxlint-disable typescript/no-explicit-any -- the app's own globals
import { readFileSync } from 'node:fs';
import { format } from 'node:util';
import { runInContext } from 'node:vm';

import { graphql } from '../../local-backend/graphql';
import { animationGlobals } from './animations';
import { createMaps } from './maps';
import { nativeGlobals, type Stores, type System } from './nativeModules';
import { createOfflineMaps } from './offlineMaps';
import { createScheduler } from './scheduler';
import { app } from './standIn';
import { createViews } from './views';

/** Node has these, and the phones' engine doesn't. */
const likeHermes = `
  for (const name of ['RelativeTimeFormat', 'PluralRules', 'ListFormat', 'Segmenter', 'DisplayNames']) delete Intl[name];
  delete Array.prototype.toSorted;
`;

/** Runs a system's bundle, with everything that is JavaScript in it, against the local backend. */
export const startPhone = (system: System, stores: Stores, brand = 'tandrel') => {
  const problems: string[] = [];
  const fail = (problem: string) => void problems.push(problem);
  process.on('unhandledRejection', (error) => fail(format('Not caught:', error)));
  process.on('uncaughtException', (error) => fail(format('Not caught:', error)));

  const maps = createMaps(system, (...event) => views.send(...event));
  const views = createViews(fail, maps.draw);
  const callable: Record<string, () => any> = {};
  const emit = (name: string, event: object) => callable.RCTDeviceEventEmitter!().emit(name, event);
  const offlineMaps = createOfflineMaps(system, emit);
  let requests = 0;
  const ask = async (url: string, { headers, body }: RequestInit = {}) => {
    if (!String(url).endsWith('/api')) return new app.Response('', { status: 404 });
    requests += 1;
    try {
      const answer = await graphql.fetch('http://backend/api', {
        method: 'POST',
        headers: Object.fromEntries(new app.Headers(headers)),
        body: body as string,
      });
      return new app.Response(await answer.text(), {
        status: answer.status,
        headers: { 'content-type': 'application/json' },
      });
    } finally {
      requests -= 1;
    }
  };

  Object.assign(app, {
    ...nativeGlobals(system, stores, fail, { ...maps.modules, RNMBXOfflineModule: offlineMaps.module }),
    nativeFabricUIManager: views.manager,
    nativeRuntimeScheduler: createScheduler(),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => unknown) => (callable[name] = get),
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ NativeProps: {} }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    nativeLoggingHook: (text: string) => process.env.VERBOSE && console.log(text),
    setTimeout: (run: () => void, ms?: number, ...values: []) => Number(setTimeout(run, ms, ...values)),
    setInterval: (run: () => void, ms?: number) => Number(setInterval(run, ms)),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (run: (time: number) => void) =>
      Number(setTimeout(() => run(performance.now()), 16)),
    cancelAnimationFrame: clearTimeout,
    performance: { now: () => performance.now() },
    TextEncoder,
    atob,
    btoa,
  });
  // The packages would put their own in place of these.
  for (const [name, value] of Object.entries(animationGlobals()))
    Object.defineProperty(app, name, { get: () => value, set: () => {} });
  runInContext(likeHermes, app);
  const filename = `dist/phones/${system}-${brand}.js`;
  runInContext(readFileSync(filename, 'utf8'), app, { filename });
  // The network is native too.
  Object.defineProperty(app, 'fetch', { value: ask });
  if (problems.length > 0) throw new Error(problems.join('\n'));
  app.RN$AppRegistry.runApplication('tandrel', { rootTag: 1, initialProps: {}, fabric: true });

  /** Until nothing is asked or drawn any more, or else for some seconds: a clock never rests. */
  const rest = async () => {
    for (let turn = 0, quiet = 0, commits = -1; turn < 100 && quiet < 3; turn += 1) {
      await new Promise((done) => setTimeout(done, 30));
      quiet = requests === 0 && commits === views.commits() ? quiet + 1 : 0;
      commits = views.commits();
    }
  };
  const openLink = (url: string) => emit('url', { url });
  return { app, views, maps, offlineMaps, problems, rest, openLink };
};
