import { captureMessage } from '@libs/platform/services/crashReports';

import { tellOfLoss } from '../client/losses';
import { deletedAccounts } from '../client/session';
import { Storage } from './storage';

const DAMAGED = '-damaged';

deletedAccounts.listen((user) =>
  Storage.multiRemove(
    Storage.getAllKeys().filter((key) => key.endsWith(DAMAGED) && Storage.getItem(key)?.includes(user)),
  ),
);

/**
 * For a store of waiting work that could only be read in part: tells the user, keeps the text as it was for
 * support, and puts what is `whole` in its place.
 */
export const setAside = (key: string, damaged: string, whole: string) => {
  captureMessage(`Stored records are damaged: ${key}`, 'error');
  tellOfLoss("Something that was waiting to be sent couldn't be read. Please check your latest changes.");
  Storage.setItem(key, whole);
  Storage.setItem(key + DAMAGED, damaged);
};
