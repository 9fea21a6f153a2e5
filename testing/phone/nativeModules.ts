import { randomFillSync, randomUUID } from 'node:crypto';

import { adopt, Emitter, modules, standIn } from './standIn';
import { density, screenSize } from './views';

export type System = 'ios' | 'android';

interface Report {
  message: string;
  stack: { methodName: string; file: string; lineNumber: number }[];
}

const constants = (values: object) => ({ ...values, getConstants: () => adopt(values) });
const permission = (granted: boolean) => async () => ({
  status: granted ? 'granted' : 'denied',
  granted,
  canAskAgain: granted,
});
const later = (value: unknown) => async () => adopt(value);

const notInReleases = { ExpoGo: null, ExpoUpdates: null, EXDevLauncher: null };

const position = { coords: { longitude: -111.69, latitude: 45.4, accuracy: 5 }, timestamp: Date.now() };

/** A file or a folder, in which nothing is kept. */
class Place extends Emitter {
  exists = false;
  constructor(readonly uri: string) {
    super();
    return standIn(this);
  }
}

/** The stores on the phone, by their ids, and its key chain. */
export type Stores = Map<string, { encryptionKey?: string; values: Map<string, unknown> }>;

const storeFactory = (stores: Stores) => ({
  existsMMKV: (id: string) => stores.has(id),
  deleteMMKV: (id: string) => stores.delete(id),
  createMMKV({ id, encryptionKey }: { id: string; encryptionKey?: string }) {
    if (!stores.has(id)) stores.set(id, { encryptionKey, values: new Map() });
    const { values } = stores.get(id)!;
    const get = (key: string) => values.get(key);
    return standIn({
      values,
      set: (key: string, value: unknown) => void values.set(key, value),
      getString: get,
      getNumber: get,
      getBoolean: get,
      getAllKeys: () => [...values.keys()],
      remove: (key: string) => values.delete(key),
      clearAll: () => values.clear(),
      importAllFrom: (other: { values: typeof values }) =>
        other.values.forEach((value, key) => values.set(key, value)),
    });
  },
});

/** The store of the app's first versions, in which packages still keep their values. */
const firstStore = () => {
  const values = new Map([['keptSinceFirstVersion', 'yes']]);
  type Tell = (error: null, answer?: unknown) => void;
  return {
    getAllKeys: (tell: Tell) => tell(null, [...values.keys()]),
    multiGet: (keys: string[], tell: Tell) =>
      tell(
        null,
        keys.map((key) => [key, values.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], tell: Tell) {
      pairs.forEach(([key, value]) => values.set(key, value));
      tell(null);
    },
    multiRemove(keys: string[], tell: Tell) {
      keys.forEach((key) => values.delete(key));
      tell(null);
    },
  };
};

/**
 * What the native side answers. A module or function that isn't listed does nothing, so add only what the app reads
 * an answer from. Null is a module that a release doesn't have.
 */
export const nativeGlobals = (
  system: System,
  stores: Stores,
  fail: (problem: string) => void,
  more: Record<string, object | null>,
) => {
  const window = { ...screenSize, scale: density, fontScale: 1 };
  if (!stores.has('key chain')) stores.set('key chain', { values: new Map() });
  const keyChain = stores.get('key chain')!.values;

  const reactNative = modules({
    PlatformConstants: constants({
      Version: 35,
      osVersion: '18.0',
      interfaceIdiom: 'phone',
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    }),
    DeviceInfo: constants({ Dimensions: { window, screen: window } }),
    SourceCode: constants({ scriptURL: 'file:///app/main.jsbundle' }),
    AppState: constants({ initialAppState: 'active' }),
    Appearance: { getColorScheme: () => 'light' },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { has: () => true, get: () => () => undefined }),
    NativePerformanceCxx: null,
    NativeUnimoduleProxy: null,
    ...notInReleases,
    ExceptionsManager: {
      reportException: ({ message, stack }: Report) =>
        fail(
          [
            message.split('\n').slice(0, 8).join('\n'),
            ...stack
              .slice(0, 8)
              .map(({ methodName, file, lineNumber }) => `${methodName} (${file}:${lineNumber})`),
          ].join('\n    at '),
        ),
    },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        frame: { x: 0, y: 0, ...screenSize },
        insets: { top: 47, bottom: 34, left: 0, right: 0 },
      },
    }),
    // Not on phones, but the package looks here first.
    PlatformLocalStorage: null,
    RNC_AsyncSQLiteDBStorage: null,
    RNCAsyncStorage: firstStore(),
    RNMBXModule: constants({
      StyleURL: {},
      StyleSource: { DefaultSourceID: 'composite' },
      LineJoin: {},
      EventTypes: standIn({ CameraChanged: 'camerachanged', MapIdle: 'mapidle' }),
      OfflinePackDownloadState: { Complete: 'complete' },
      OfflineCallbackName: { Progress: 'MapboxOfflineRegionProgress', Error: 'MapboxOfflineRegionError' },
      LocationCallbackName: {},
    }),
    RNMBXLocationModule: {
      getLastKnownLocation: later(position),
      onLocationUpdate: () => ({ remove: () => undefined }),
    },
    ...more,
  });

  const expo = modules(
    {
      ...notInReleases,
      ExponentConstants: {
        manifest: JSON.stringify({ scheme: 'tandrel' }),
        executionEnvironment: 'bare',
        getWebViewUserAgentAsync: later('Phone'),
      },
      ExpoAsset: { downloadAsync: async (url: string) => url },
      ExpoFontLoader: { getLoadedFonts: () => [] },
      ExpoCrypto: { randomUUID, getRandomValues: randomFillSync },
      ExpoSecureStore: {
        getValueWithKeySync: (key: string) => keyChain.get(key) ?? null,
        setValueWithKeySync: (value: string, key: string) => void keyChain.set(key, value),
      },
      ExpoNetwork: { getNetworkStateAsync: later({ isConnected: true }) },
      ExpoLocalization: {
        getLocales: () => [{ languageTag: 'en-US', regionCode: 'US' }],
        getCalendars: () => [{ timeZone: 'America/Denver' }],
      },
      ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1', applicationId: 'app' },
      ExpoLocation: {
        getForegroundPermissionsAsync: permission(true),
        requestForegroundPermissionsAsync: permission(true),
        getBackgroundPermissionsAsync: permission(false),
        getCurrentPositionAsync: later(position),
        getLastKnownPositionAsync: later(position),
        // As Android does without "Allow all the time".
        ...(system === 'android' && {
          hasStartedGeofencingAsync: async () => fail('Asked for geofences without the permission.'),
        }),
      },
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: permission(true),
        requestPermissionsAsync: permission(true),
      },
      ExpoTrackingTransparency: {
        getPermissionsAsync: permission(true),
        requestPermissionsAsync: permission(true),
        getAdvertisingId: () => null,
      },
      ExponentImagePicker: {
        getCameraPermissionsAsync: permission(true),
        getMediaLibraryPermissionsAsync: permission(true),
      },
      FileSystem: {
        documentDirectory: 'file:///documents/',
        cacheDirectory: 'file:///cache/',
        FileSystemDirectory: Place,
        FileSystemFile: Place,
      },
    },
    () => new Emitter(),
  );

  const hybrids = modules({
    MMKVFactory: storeFactory(stores),
    MMKVPlatformContext: { getAppGroupDirectory: () => undefined },
  });

  return {
    nativeModuleProxy: reactNative,
    __turboModuleProxy: (name: string) => reactNative[name],
    NitroModulesProxy: standIn({
      version: require('react-native-nitro-modules/package.json').version,
      isHybridObject: () => false,
      box: (value: unknown) => adopt({ unbox: () => value }),
      createHybridObject: (name: string) => hybrids[name],
    }),
    expo: standIn({
      modules: expo,
      EventEmitter: Emitter,
      NativeModule: Emitter,
      SharedObject: Emitter,
      SharedRef: Emitter,
      uuidv4: randomUUID,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    }),
  };
};
