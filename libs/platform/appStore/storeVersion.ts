import { applicationId, nativeApplicationVersion } from 'expo-application';

import { platformName } from '../device/platformName';
import { fetchJson } from '../network/fetchJson';
import { abortAfter } from '../pause';
import { isNewer } from './isNewer';

export interface StoreVersion {
  /** The store holds a newer version than this one. */
  isNeeded: boolean;
  storeUrl: string;
}

interface StoreEntry {
  version: string | undefined;
  storeUrl: string;
}

const failure = 'The store answered ';

const stores: Record<typeof platformName, (id: string) => Promise<StoreEntry>> = {
  ios: async (id) => {
    const { results } = await fetchJson<{ results: { version: string; trackViewUrl: string }[] }>(
      `https://itunes.apple.com/lookup?bundleId=${id}`,
      { failure },
    );
    return { version: results[0]?.version, storeUrl: results[0]?.trackViewUrl ?? '' };
  },
  // The store has no service for this; its page carries the version as [[["1.2.3"]].
  android: async (id) => {
    const storeUrl = `https://play.google.com/store/apps/details?id=${id}`;
    const page = await abortAfter(10_000, async (signal) => {
      const answer = await fetch(`${storeUrl}&hl=en`, { signal });
      if (!answer.ok) throw new Error(failure + answer.status);
      return answer.text();
    });
    return { version: /\[\[\["(\d[\d.]*)"\]\]/.exec(page)?.[1], storeUrl };
  },
};

/** Rejects when the store can't be reached. An app that the store doesn't know is up to date. */
export const checkStoreVersion = async (): Promise<StoreVersion> => {
  const { version, storeUrl } = await stores[platformName](encodeURIComponent(applicationId ?? ''));
  return { isNeeded: version !== undefined && isNewer(version, nativeApplicationVersion ?? '0'), storeUrl };
};
