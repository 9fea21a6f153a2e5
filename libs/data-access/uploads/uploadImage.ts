import { formPart } from '@libs/platform/files';
import { settings } from '@libs/settings';

import { AUTH_KEY } from '../storage/keys';
import { Storage } from '../storage/storage';

/** Sends a picture to the backend itself, and completes with its public address. */
export const uploadImage = async (
  uri: string,
  name: string,
  type: string,
  folder?: string,
): Promise<string> => {
  const body = new FormData();
  body.append('image', await formPart({ uri, name, type }));
  if (folder) body.append('folder', folder);
  const response = await fetch(`${settings.backend}/images/public-image`, {
    method: 'POST',
    headers: { Authorization: Storage.getItem(AUTH_KEY) ?? '' },
    body,
  });
  if (!response.ok) throw new Error(`Image upload failed with status ${response.status}`);
  return (await response.json()).uri;
};
