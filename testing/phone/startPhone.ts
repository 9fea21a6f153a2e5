// oxlint-disable typescript/no-explicit-any -- the app's own globals
import { readFileSync } from 'node:fs';
import { format } from 'node:util';
import { runInContext, Script } from 'node:vm';

import { animationGlobals } from './animations';
import type { Answer } from './backend';
import { createMaps } from './maps';
import { nativeGlobals, type Stores, type System } from './nativeModules';
import { createNetwork } from './network';
import { createOfflineMaps } from './offlineMaps';
import { createScheduler } from './scheduler';
import { createShareSheet } from './shareSheet';
import { app } from './standIn';
import { createViews, type NativeView } from './views';

/** Node has these, and the phones' engine doesn't. */
const likeHermes = `
  for (const name of ['RelativeTimeFormat', 'PluralRules', 'ListFormat', 'Segmenter', 'DisplayNames']) delete Intl[name];
  delete Array.prototype.toSorted;
  delete Array.prototype.toReversed;
`;

interface Phone {
  system: System;
  /** With everything that is JavaScript in the app. */
  bundle: Script;
  stores: Stores;
  answer: Answer;
  /** Hears of each commit, with all views. */
  onDrawn?: (views: NativeView[]) => void;
}

/** The bundle of the brand, or "bare" for a map alone. Phones get it compiled. */
export const readBundle = (system: System, brand: string, cachedData?: Buffer) => {
  const filename = `dist/phones/${system}-${brand}.js`;
  return new Script(readFileSync(filename, 'utf8'), { filename, cachedData });
};

export const startPhone = ({ system, bundle, stores, answer, onDrawn }: Phone) => {
  const problems: string[] = [];
  const fail = (problem: string) => void problems.push(problem);
  process.on('unhandledRejection', (error) => fail(format('Not caught:', error)));
  process.on('uncaughtException', (error) => fail(format('Not caught:', error)));

  const maps = createMaps(system, (...event) => views.send(...event));
  const views = createViews(fail, (all) => {
    onDrawn?.(all);
    maps.draw(all);
  });
  const callable: Record<string, () => any> = {};
  const emit = (name: string, event: object) => callable.RCTDeviceEventEmitter!().emit(name, event);
  const offlineMaps = createOfflineMaps(system, emit);
  const network = createNetwork(answer);
  const { shared, modules } = createShareSheet(system);
  const more = {
    NativeDOMCxx: views.dom,
    ...maps.modules,
    RNMBXOfflineModule: offlineMaps.module,
    ...modules,
  };

  Object.assign(app, {
    ...nativeGlobals(system, stores, fail, more),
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
  bundle.runInContext(app);
  // The network is native too.
  for (const [name, value] of Object.entries(network.globals)) Object.defineProperty(app, name, { value });
  if (problems.length > 0) throw new Error(problems.join('\n'));
  app.RN$AppRegistry.runApplication('tandrel', { rootTag: 1, initialProps: {}, fabric: true });

  /** Until nothing is asked or drawn any more, or else for some seconds: a clock never rests. */
  const rest = async () => {
    for (let turn = 0, quiet = 0, commits = -1; turn < 100 && quiet < 3; turn += 1) {
      await new Promise((done) => setTimeout(done, 30));
      quiet = !network.isBusy() && commits === views.commits() ? quiet + 1 : 0;
      commits = views.commits();
    }
  };
  const openLink = (url: string) => emit('url', { url });
  /** The user goes to another app. What isn't stored then may be lost. */
  const hide = () => emit('appStateDidChange', { app_state: 'background' });
  return { app, views, maps, offlineMaps, shared, problems, rest, openLink, hide };
};
