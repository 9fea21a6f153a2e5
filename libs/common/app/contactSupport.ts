import { ampli } from '@libs/data-access/ampli';
import { OPENED_INTERCOM } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { openSupportChat } from '@libs/platform/services/supportChat';

/** Opens the support chat, and remembers that the user has been there. Fails when it can't be shown. */
export const contactSupport = async () => {
  Storage.setItem(OPENED_INTERCOM, 'true');
  await openSupportChat();
  ampli.settingsChatOpened();
};
