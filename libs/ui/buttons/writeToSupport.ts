import { ampli } from '@libs/data-access/ampli';
import { OPENED_INTERCOM } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { platformName } from '@libs/platform/device/platformName';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { openSupportChat } from '@libs/platform/services/supportChat';
import { settings } from '@libs/settings';

/** Leads to the maker: on iPhones to the support chat, elsewhere to the contact page. Never fails. */
export const writeToSupport = async (log: () => unknown = () => ampli.settingsChatOpened()) => {
  try {
    if (platformName === 'ios') await openSupportChat();
    else void openInAppBrowser(`${settings.dataSources.website}/contact`);
  } catch (error) {
    console.warn('The support chat did not open:', error);
    return;
  }
  Storage.setItem(OPENED_INTERCOM, 'true');
  log();
};
