import { postFile } from './postFile';

/**
 * Sends a picture to the backend itself, and completes with its public address. No screen uses it: pictures go
 * through the upload queue.
 */
export const uploadImage = async (
  uri: string,
  name: string,
  type: string,
  folder?: string,
): Promise<string> => {
  const response = await postFile(
    '/images/public-image',
    'image',
    { uri, name, type },
    folder ? { folder } : undefined,
  );
  if (!response.ok) throw new Error(`Image upload failed with status ${response.status}`);
  return (await response.json()).uri;
};
