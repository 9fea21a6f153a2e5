import { platformName } from '@libs/platform/device/platformName';
import { offlineManager as sdkOfflineManager } from '@rnmapbox/maps';
import { featureCollection, point } from '@turf/helpers';
import { NativeModules } from 'react-native';

import type {
  ErrorListener,
  OfflineManager,
  OfflinePack,
  PackStatus,
  ProgressListener,
} from './offlineTypes';

/** The SDK's own types miss that a pack's state is a text and its bounds are four numbers. */
const sdk = sdkOfflineManager as unknown as OfflineManager;

/** What the native side keeps of `createPack`, among a pack's metadata. */
interface Made {
  styleURI: string;
  tilesets: string[];
  zoomRange: [min: number, max: number];
}

/** The SDK calls a pack complete that has all of its parts, also while it knows of none: 0 of 0. */
const isEmpty = ({ requiredResourceCount }: PackStatus) => requiredResourceCount === 0;
const withoutEarlyEnd = (status: PackStatus): PackStatus =>
  isEmpty(status) ? { ...status, state: 'unknown', percentage: 0 } : status;

/**
 * After a restart Android knows a pack's area and style, but not its tilesets: it would go on without rivers and
 * places. Made once more under its name, the pack is completed with what it lacks.
 */
const resume = async (pack: OfflinePack) => {
  const made = pack.metadata?._rnmapbox as Made | undefined;
  if (platformName !== 'android' || !made) return pack.resume();
  const { name, bounds, metadata } = pack;
  const corners =
    typeof bounds === 'string' ? undefined : [point(bounds.slice(0, 2)), point(bounds.slice(2))];
  await NativeModules.RNMBXOfflineModule.createPack({
    name,
    bounds: corners ? JSON.stringify(featureCollection(corners)) : bounds,
    styleURL: made.styleURI,
    tilesets: made.tilesets,
    minZoom: made.zoomRange[0],
    maxZoom: made.zoomRange[1],
    metadata: JSON.stringify(metadata),
  });
};

const onPhone = (pack: OfflinePack): OfflinePack => ({
  name: pack.name,
  bounds: pack.bounds,
  metadata: pack.metadata,
  status: async () => withoutEarlyEnd(await pack.status()),
  resume: () => resume(pack),
  pause: () => pack.pause(),
});

/** The SDK lets go of a listener once it has told it of the end, so after an early one it is asked again. */
const listener = (name: string, onProgress: ProgressListener, onError?: ErrorListener): ProgressListener => {
  const listen: ProgressListener = (pack, status) => {
    onProgress(onPhone(pack), withoutEarlyEnd(status));
    if (isEmpty(status)) queueMicrotask(() => void sdk.subscribe(name, listen, onError));
  };
  return listen;
};

export const offlineManager: OfflineManager = {
  createPack: (options, onProgress, onError) =>
    sdk.createPack(options, listener(options.name, onProgress, onError), onError),
  getPacks: async () => (await sdk.getPacks()).map(onPhone),
  getPack: async (name) => {
    const pack = await sdk.getPack(name);
    return pack && onPhone(pack);
  },
  deletePack: (name) => sdk.deletePack(name),
  resetDatabase: () => sdk.resetDatabase(),
  subscribe: (name, onProgress, onError) => sdk.subscribe(name, listener(name, onProgress, onError), onError),
  unsubscribe: (name) => sdk.unsubscribe(name),
};
