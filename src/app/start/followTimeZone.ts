import { unfinishedForms } from '@libs/common/app/unfinished';
import { openForms } from '@libs/common/app/useKeptForm';
import { Storage } from '@libs/data-access/storage/storage';
import { onAppStateChange } from '@libs/platform/device/appState';
import { restartApp } from '@libs/platform/device/restart';
import { hasLeftTimeZone } from '@libs/platform/device/timeZone';

import { isFollowingLink } from '@/app/links/receiveLink';
import type { MapStore } from '@/map/state/createMapStore';
import { workInHand } from '@/map/state/work';
import { TRACKING_STORAGE_KEY } from '@/routes/model/trackingStorageKey';

const isBusy = (map: ReturnType<MapStore['getState']>) =>
  !!Storage.getItem(TRACKING_STORAGE_KEY) ||
  openForms.get() > 0 ||
  unfinishedForms.size > 0 ||
  !!workInHand(map) ||
  map.aside.length > 0 ||
  isFollowingLink();

/**
 * After a flight the phone's engine still counts in the time zone in which it began, so the app begins anew when it comes
 * to the front. Whoever is in the middle of something keeps the old one until the next time.
 */
export const followTimeZone = (map: MapStore) =>
  onAppStateChange((state) => {
    if (state === 'active' && hasLeftTimeZone() && !isBusy(map.getState())) void restartApp();
  });
