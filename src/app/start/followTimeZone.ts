import { unfinishedForms } from '@libs/common/app/unfinished';
import { hasFormScreen } from '@libs/common/app/useKeptForm';
import { isWriting } from '@libs/data-access/client/WriteOrder';
import { Storage } from '@libs/data-access/storage/storage';
import { onAppStateChange } from '@libs/platform/device/appState';
import { restartApp } from '@libs/platform/device/restart';
import { hasLeftTimeZone } from '@libs/platform/device/timeZone';
import { timeSince } from '@libs/platform/pause';

import { isFollowingLink } from '@/app/links/receiveLink';
import type { MapStore } from '@/map/state/createMapStore';
import { workInHand } from '@/map/state/work';
import { TRACKING_STORAGE_KEY } from '@/routes/model/trackingStorageKey';

const isBusy = (map: ReturnType<MapStore['getState']>) =>
  !!Storage.getItem(TRACKING_STORAGE_KEY) ||
  hasFormScreen() ||
  unfinishedForms.size > 0 ||
  !!workInHand(map) ||
  map.aside.length > 0 ||
  isWriting() ||
  isFollowingLink();

/** Whoever returns sooner may come from a question of the phone's, or bring a photo. */
const AWAY_MS = 60_000;

/**
 * After a flight the phone's engine still counts in the time zone in which it began, so the app begins anew when it comes
 * to the front. Whoever is in the middle of something keeps the old one until the next time.
 */
export const followTimeZone = (map: MapStore) => {
  let leftAt: number | undefined;
  return onAppStateChange((state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    const wasAway = !!leftAt && timeSince(leftAt) >= AWAY_MS;
    leftAt = undefined;
    if (wasAway && hasLeftTimeZone() && !isBusy(map.getState())) void restartApp();
  });
};
