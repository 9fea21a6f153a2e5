import { abortAfter } from '../pause';
import { browserTable } from './browserTable';
import type * as phone from './files';

export const documentDirectory: typeof phone.documentDirectory = 'file:///documents';
export const cacheDirectory: typeof phone.cacheDirectory = 'file:///cache';

export const relocateFiles: typeof phone.relocateFiles = (text) => text;

const table = browserTable<Blob>('files');
const shown = new Map<string, string>();

const read = async (uri: string) => {
  if (!uri.startsWith('file:'))
    // Picked in this visit, or a web address.
    return abortAfter(60_000, async (signal) => (await fetch(uri, { signal })).blob());
  const blob = await table.get(uri);
  if (!blob) throw new Error(`There is no file at ${uri}.`);
  return blob;
};

const forget = (uri: string) => {
  const url = shown.get(uri);
  if (url) URL.revokeObjectURL(url);
  shown.delete(uri);
};

const write = async (uri: string, blob: Blob) => {
  await table.set(uri, blob);
  forget(uri);
};

export const copyFile: typeof phone.copyFile = async (from, to) => write(to, await read(from));
export const writeFile: typeof phone.writeFile = (uri, bytes) => write(uri, new Blob([bytes]));

export const fileExists: typeof phone.fileExists = (uri) =>
  read(uri).then(
    () => true,
    () => false,
  );

/** Only a phone's camera leaves files that nobody waits for any more. */
export const findLatestFile: typeof phone.findLatestFile = async () => undefined;

export const deleteFile: typeof phone.deleteFile = async (uri) => {
  await table.delete(uri);
  forget(uri);
};

/** A page can't show a stored file by its own address. */
export const displayUri: typeof phone.displayUri = async (uri) => {
  if (!uri.startsWith('file:')) return uri;
  const blob = await read(uri);
  const url = shown.get(uri) ?? URL.createObjectURL(blob);
  shown.set(uri, url);
  return url;
};

export const formPart: typeof phone.formPart = async ({ uri, name, type }) =>
  new File([await read(uri)], name, { type });

export const uploadFile: typeof phone.uploadFile = async (uri, url, { type, signal }) => {
  const body = await read(uri);
  const { status } = await fetch(url, { method: 'PUT', headers: { 'Content-Type': type }, body, signal });
  return status;
};
