import { ampli } from '@libs/data-access/ampli';
import { platformName } from '@libs/platform/device/platformName';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { openLink } from '@libs/platform/links/links';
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
