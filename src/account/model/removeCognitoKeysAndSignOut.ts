import { signOutOfIdentity } from '@libs/platform/services/identity';
import { asyncStore } from '@libs/platform/storage/asyncStore';

/** Where earlier versions of the app kept the identity provider's tokens. */
const OLD_KEYS = '@MemoryStorage:CognitoIdentityServiceProvider';

export const removeCognitoKeysAndSignOut = async () => {
  const keys = await asyncStore.getAllKeys();
  await asyncStore.multiRemove(keys.filter((key) => key.startsWith(OLD_KEYS)));
  await signOutOfIdentity();
};
