import { randomUUID } from 'node:crypto';

interface StoredFile {
  type: string;
  body: Buffer;
}

/** A video from a phone fits. */
export const uploadLimit = 100 * 2 ** 20;

/** Names of files that may still arrive, by the secret part of their signed address. */
const expected = new Map<string, string>();
const files = new Map<string, StoredFile>();

/** Only what can't run in a page is given back as what it claims to be. */
const harmless = (type: string) =>
  /^(image\/(png|jpeg|gif|webp|heic|heif|avif)|video\/[\w.-]+)$/.test(type)
    ? type
    : 'application/octet-stream';

const addressOf = (origin: string, name: string) => `${origin}/media/${name}`;

/** Where one file may be sent with PUT, once, and where everybody can read it then. */
export const signedUpload = (origin: string) => {
  const ticket = randomUUID();
  const key = randomUUID();
  expected.set(ticket, key);
  return { signedUrl: `${origin}/uploads/${ticket}`, publicUrl: addressOf(origin, key), key };
};

/** The name that a ticket stands for; the ticket is used up. */
export const redeem = (ticket: string): string | undefined => {
  const name = expected.get(ticket);
  expected.delete(ticket);
  return name;
};

export const keepFile = (type: string, body: Buffer, name: string = randomUUID()) => {
  files.set(name, { type: harmless(type), body });
  return name;
};

/** Keeps a file and tells its public address. */
export const publish = (origin: string, type: string, body: Buffer) =>
  addressOf(origin, keepFile(type, body));

export const fileNamed = (name: string) => files.get(name);
