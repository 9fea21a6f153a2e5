import { onAppStateChange } from '@libs/platform/device/appState';
import { isOnline, onConnectivityChange } from '@libs/platform/network/connectivity';

import { onJournalChange } from '../client/journal';
import { refusedWrites } from '../client/refusedWrites';
import { onSignedInUserChange, signedInUser } from '../client/session';
import type { FileUploadQueue } from './FileUploadQueue';

/** Keeps the queue open while the phone is online and somebody is signed in. Returns the function that ends it. */
export const openWhenReady = (queue: FileUploadQueue) => {
  const reopen = () => {
    queue.close();
    if (isOnline() && signedInUser()) queue.open();
  };
  const stops = [
    onConnectivityChange(reopen),
    onSignedInUserChange(reopen),
    // Phones keep an app for days: coming back to it is a start to its user.
    onAppStateChange((state) => state === 'active' && reopen()),
    refusedWrites.listen(({ id }) => queue.cancelSavedWith(id)),
    onJournalChange(() => {
      queue.cancelRemoved();
      // The record that a picture waits for may have arrived.
      void queue.processQueue();
    }),
  ];
  reopen();
  return () => {
    stops.forEach((stop) => stop());
    queue.close();
  };
};
