import { checkVersion } from '@libs/common/app/checkVersion';
import { ampli } from '@libs/data-access/ampli';
import { logCustomEvent } from '@libs/platform/services/messaging';

import { requestIosAttTrackingIfNeeded } from '@/account/model/trackingConsent';

/** Once per start, when the first view is there to show questions over. None waits for another. */
export const beginUse = () => {
  void requestIosAttTrackingIfNeeded();
  ampli.sessionStarted();
  logCustomEvent('session_started');
  void checkVersion();
};
