import { checkPermission, type Permission } from '@libs/platform/device/permissions';

import { ampli } from '.';

const isAllowed = async (permission: Permission) =>
  ['granted', 'limited'].includes(await checkPermission(permission));

export const getPermissionUserProperties = async () => {
  const [allow_location, allow_notifications, allow_camera] = await Promise.all([
    isAllowed('location'),
    isAllowed('notifications'),
    isAllowed('camera'),
  ]);
  return { allow_location, allow_notifications, allow_camera };
};

/** The user may have changed them in the system settings: to be called whenever the app becomes active. */
export const syncPermissionUserProperties = async () => {
  try {
    ampli.identify(undefined, await getPermissionUserProperties());
  } catch (error) {
    console.error('syncPermissionUserProperties failed:', error);
  }
};
