import { checkPermission, requestPermission } from '@libs/platform/device/permissions';
import { settings } from '@libs/settings';

import { getUserFromToken } from './getUserFromToken';
import * as pushPrompts from './pushPrompts';
import * as trackingConsent from './trackingConsent';

const { name } = settings.brand;

/** For when a picker has failed for want of a permission. */
const requestCameraPermissions = async () => {
  const rationale = {
    title: `${name} Camera Permission`,
    message: `Allow ${name} access to your photos to upload and save images`,
    refuse: 'Cancel',
    accept: 'OK',
  };
  void requestPermission('camera', rationale);
  void requestPermission('photos', rationale);
};

const checkCameraPermissions = async () => {
  const statuses = await Promise.all([checkPermission('camera'), checkPermission('photos')]);
  return statuses.every((status) => status === 'granted');
};

/**
 * No screen uses it: pickers ask for their own permissions, and `pushPrompts` and `trackingConsent` are called
 * directly.
 */
export const PermissionUtil = {
  requestCameraPermissions,
  checkCameraPermissions,
  getUserFromToken,
  ...pushPrompts,
  ...trackingConsent,
};
