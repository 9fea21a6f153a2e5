import { platformName } from '@libs/platform/device/platformName';
import { sendAttributionEvent } from '@libs/platform/services/attribution';

import { tdAmpli } from '.';
import { safely } from './safely';

/** Also tells the attribution service, which counts registrations. */
export const trackSignupSuccess = (
  properties: { type: 'email' | 'google' | 'apple' },
  user?: { uuid?: string | null } | null,
) => {
  tdAmpli.signupSuccess(properties);
  safely(
    () =>
      sendAttributionEvent('Registration Complete', {
        ...(user?.uuid ? { user_id: user.uuid } : undefined),
        referral_from: platformName,
      }),
    'Error sending the registration to the attribution service',
  );
};
