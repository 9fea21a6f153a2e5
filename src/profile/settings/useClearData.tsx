import { useApolloClient } from '@apollo/client/react';
import { appDataSource, initializeDb } from '@libs/common/records/database';
import { ampli } from '@libs/data-access/ampli';
import { clearAllLocalStorageAndCache } from '@libs/data-access/client/clearAllLocalStorageAndCache';
import { RECENT_SEARCH_RESULTS, RECENT_SEARCH_TERMS } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { offlineManager } from '@libs/map-view';
import { restartApp } from '@libs/platform/device/restart';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';
import { pause } from '@libs/platform/pause';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { DefaultToast, SuccessToast, ToastContext } from '@libs/ui/toasts';
import { useTell } from '@libs/ui/toasts/useTell';
import { useContext, useState } from 'react';

import type { MapStore } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import { TRY_AGAIN } from '@/profile/parts/failures';

const headings = {
  clear_maps: 'Clear downloaded maps?',
  clear_waters: 'Clear recent waters?',
  clear_geofences: 'Clear geofences?',
  clear_all_storage: 'Clear all local storage?',
};
export type ClearKind = keyof typeof headings;

const clearMaps = async (map: MapStore) => {
  const packs = (await offlineManager.getPacks()).filter(({ name }) => name);
  // The reset also takes what could not be deleted.
  await Promise.allSettled(packs.map(({ name }) => offlineManager.deletePack(name)));
  // Nothing else will say that a download under way has ended.
  map.getState().setActiveDownloads(() => ({}));
  await offlineManager.resetDatabase();
};

const clearWaters = async () => {
  Storage.multiRemove([RECENT_SEARCH_TERMS, RECENT_SEARCH_RESULTS]);
  await initializeDb();
  await appDataSource.synchronize(true);
};

/** Removes what the app keeps on the phone, once the user has said yes to `confirmation`. */
export const useClearData = () => {
  const client = useApolloClient();
  const map = useMapStore();
  const { showToast } = useContext(ToastContext);
  const { problem } = useTell(2000);
  const [kind, askToClear] = useState<ClearKind>();

  const clear = async (data: string, remove: () => Promise<void>, doneText: string) => {
    try {
      await remove();
      ampli.settingsClearData({ data });
      showToast(<SuccessToast>{doneText}</SuccessToast>, 3000);
    } catch (error) {
      console.error(`Error clearing ${data}:`, error);
      problem(TRY_AGAIN);
    }
  };

  const clearAll = async () => {
    try {
      await clearAllLocalStorageAndCache(client);
    } catch (error) {
      console.error('Error clearing storage:', error);
      showToast(<DefaultToast>Failed to clear storage</DefaultToast>, 3000);
      return;
    }
    showToast(<SuccessToast>All local storage cleared! Restarting app...</SuccessToast>, 2000);
    await pause(2000);
    if (!(await restartApp()))
      await showAlert('Storage Cleared', 'Please restart the app to complete the process.');
  };

  const actions: Record<ClearKind, () => Promise<void>> = {
    clear_maps: () => clear('maps', () => clearMaps(map), 'Downloaded Maps Cleared!'),
    clear_waters: () => clear('waters', clearWaters, 'Recent Waters Cleared!'),
    clear_geofences: () => clear('geofences', backgroundLocation.removeGeofences, 'Geofences Cleared!'),
    clear_all_storage: clearAll,
  };

  const close = () => askToClear(undefined);
  const confirmation = kind && (
    <ActionModal
      headerText={headings[kind]}
      handleClose={close}
      handleConfirm={() => {
        void actions[kind]();
        close();
      }}
    />
  );
  return { askToClear, confirmation };
};
