import { ampli } from '@libs/data-access/ampli';
import { OPENED_INTERCOM } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { platformName } from '@libs/platform/device/platformName';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { openLink } from '@libs/platform/links/links';
import { openSupportChat } from '@libs/platform/services/supportChat';
import { share } from '@libs/platform/sharing/share';
import { settings } from '@libs/settings';

const storePage = settings.company.storePages[platformName];

export const openWebPage = (path: string) => void openInAppBrowser(`${settings.dataSources.website}${path}`);

export const shareApp = () =>
  void share({ message: storePage }).then(
    () => ampli.settingsShareSuccess(),
    () => undefined,
  );

export const reviewApp = async () => {
  ampli.settingsReviewViewed();
  const query = platformName === 'ios' ? `${storePage.includes('?') ? '&' : '?'}action=write-review` : '';
  if (await openLink(storePage + query)) ampli.settingsReviewSuccess({});
};

/** On Android it is the contact page. */
export const letsChat = async () => {
  try {
    if (platformName === 'ios') await openSupportChat();
    else openWebPage('/contact');
    Storage.setItem(OPENED_INTERCOM, 'true');
    ampli.settingsChatOpened();
  } catch (error) {
    console.debug('The support chat did not open:', error);
  }
};
