import { fileExists, uploadFile } from '@libs/platform/files';

const TIME_LIMIT = 30_000;

const mimeTypes: Record<string, string> = {
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  heif: 'image/heif',
};

export const getMimeType = (path: string) =>
  mimeTypes[path.split('.').at(-1)?.toLowerCase() ?? ''] ?? 'image/jpeg';

/** Where the server lets a picture be sent, and where everybody can read it then. */
export interface SignedUpload {
  signedUrl: string;
  publicUrl: string;
}

export type Sign = (imageType: string) => Promise<SignedUpload | null | undefined>;

/** Sends a picture to an address that the server signs for its type, and completes with its public address. */
export const sendPicture = async (path: string, sign: Sign, timeout = TIME_LIMIT) => {
  if (!(await fileExists(path))) throw new Error(`File not found: ${path}`);
  const type = getMimeType(path);
  const signed = await sign(type);
  if (!signed) throw new Error('Failed to generate signed URL');
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeout);
  const status = await uploadFile(path, signed.signedUrl, { type, signal: limit.signal }).finally(() =>
    clearTimeout(timer),
  );
  if (status !== 200) throw new Error(`S3 upload failed with status ${status}`);
  return signed.publicUrl;
};
