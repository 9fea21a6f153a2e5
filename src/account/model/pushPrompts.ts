import {
  DENIED_PUSH_NOTIFICATIONS,
  ENGAGEMENT_NOTIFICATIONS_SEEN,
  PREWARN_NOTIFICATIONS_SEEN,
} from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { checkPermission } from '@libs/platform/device/permissions';
import { logCustomEvent } from '@libs/platform/services/messaging';

import { promptATTRequest } from './trackingConsent';

export const checkPushNotificationPermissions = async () =>
  (await checkPermission('notifications')) === 'granted';

export const checkPushNotificationPreWarnSeen = async () =>
  Storage.getItem(PREWARN_NOTIFICATIONS_SEEN) === 'true';

/** Shows a prompt once, and to nobody who gets notifications already. Whether they do is the result. */
const promptOnce = async (mark: string, showPrompt?: () => void) => {
  const isGranted = await checkPushNotificationPermissions();
  if (Storage.getItem(mark) === 'true') return isGranted;
  if (!isGranted) showPrompt?.();
  Storage.setItem(mark, 'true');
  return isGranted;
};

/** Explains notifications, or else tracking, before the system asks. Not a hook, whatever its name says. */
export const usePromptNotificationRequest = async (
  showNotifications?: () => void,
  showTracking?: () => void,
) => {
  if (await promptOnce(PREWARN_NOTIFICATIONS_SEEN, showNotifications)) await promptATTRequest(showTracking);
};

export const promptEngagementNotificationRequest = async (showPrompt: () => void) => {
  await promptOnce(ENGAGEMENT_NOTIFICATIONS_SEEN, showPrompt);
};

/** Lets campaigns know, once, who has seen the explanation and still gets no notifications. */
export const promptBrazeRequestDeniedEvent = async () => {
  if (!(await checkPushNotificationPreWarnSeen()) || (await checkPushNotificationPermissions())) return;
  if (Storage.getItem(DENIED_PUSH_NOTIFICATIONS) !== null) return;
  logCustomEvent('permissions_request_push_denied');
  Storage.setItem(DENIED_PUSH_NOTIFICATIONS, 'true');
};
