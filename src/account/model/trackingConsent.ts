import { ampli } from '@libs/data-access/ampli';
import { checkPermission, type PermissionStatus, requestPermission } from '@libs/platform/device/permissions';
import { platformName } from '@libs/platform/device/platformName';
import { enableTrackingConsent } from '@libs/platform/services/attribution';

/** Empty on Android, which has no such question. */
export const checkATTPermission = async (): Promise<PermissionStatus | ''> =>
  platformName === 'ios' ? checkPermission('tracking') : '';

export const isAttGranted = (status: PermissionStatus | '') => status === 'granted';

export const requestIosAttTracking = async () => {
  if (platformName !== 'ios') return;
  try {
    const status = await requestPermission('tracking');
    enableTrackingConsent();
    ampli.identify(undefined, { att: isAttGranted(status) });
  } catch (error) {
    console.error('error in request tracking permissions: ', error);
  }
};

/** Asks who hasn't answered yet. */
export const requestIosAttTrackingIfNeeded = async () => {
  if ((await checkATTPermission()) === 'denied') await requestIosAttTracking();
};

/** Shows the explanation to who hasn't answered yet. */
export const promptATTRequest = async (showExplanation?: () => void) => {
  if ((await checkATTPermission()) === 'denied') showExplanation?.();
};
