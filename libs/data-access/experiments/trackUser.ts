import type { ApolloClient } from '@apollo/client';
import { getUserAgent } from '@libs/platform/device/device';
import { checkPermission } from '@libs/platform/device/permissions';
import { platformName } from '@libs/platform/device/platformName';
import { getPublicIp } from '@libs/platform/location/publicIpPosition';
import {
  attributionAppId,
  getAdvertisingId,
  getAttributionDeviceId,
  registerIdentityLink,
} from '@libs/platform/services/attribution';
import { setMessagingUser } from '@libs/platform/services/messaging';
import { logInToSupportChat, setSupportChatHash } from '@libs/platform/services/supportChat';

import { ampli, qmAmpli } from '../ampli';
import { getPermissionUserProperties } from '../ampli/permissionUserProperties';
import { signedInUser } from '../client/session';
import { SAVE_KOCHAVA_FIELDS } from '../operations/account';
import { experiment } from './experiment';

interface User {
  uuid: string;
  email?: string | null;
  firstName?: string | null;
  /** The backend's proof to the support chat that this is the user. */
  intercomHash?: string | null;
}

/** Whether the user allows tracking, and the id for it if so. */
const getTrackingConsent = async () => {
  const isGranted = (await checkPermission('tracking')) === 'granted';
  if (platformName === 'ios' && !isGranted) return { att: false };
  try {
    const id = getAdvertisingId();
    return { att: isGranted || id !== null, idfa: id || undefined };
  } catch {
    return { att: true };
  }
};

/** Tells every service that keeps something about users who this one is. Fails when one can't be told. */
export const trackUser = async (user: User, client: ApolloClient) => {
  const { uuid, email } = user;
  // On a weak signal this outlasts a sign-out, and the next user must not find this one's messages and chat.
  const hasLeft = () => signedInUser() !== uuid;
  registerIdentityLink('User ID', uuid);
  const origination_ip = await getPublicIp().catch(() => '');
  const { att, idfa } = await getTrackingConsent();
  const kochava_device_id = await getAttributionDeviceId();

  const kochavaFields = JSON.stringify({
    kochava_app_id: attributionAppId,
    kochava_device_id,
    device_ids: { idfa },
    att,
    origination_ip,
    deviceUa: await getUserAgent(),
  });
  if (hasLeft()) return;
  // Not awaited: without a signal the client holds it back, and the rest wouldn't run.
  client
    .mutate({ mutation: SAVE_KOCHAVA_FIELDS, variables: { kochavaFields } })
    .catch((error) => console.warn('Error saving kochava fields', error));

  setMessagingUser({ id: uuid, email: email ?? '', firstName: user.firstName ?? '' });
  await setSupportChatHash(user.intercomHash ?? '');
  const properties = {
    att,
    idfa,
    idad: idfa,
    kochava_device_id,
    ...(await getPermissionUserProperties()),
  };
  for (const plan of [ampli, qmAmpli]) plan.identify(uuid, properties);

  experiment.setUser({ user_id: uuid });
  await experiment.start({ user_id: uuid });
  await experiment.fetch({ user_id: uuid });

  if (email && !hasLeft())
    logInToSupportChat({ userId: uuid, email }).catch((error) =>
      console.warn('Error logging in to intercom', error),
    );
};
