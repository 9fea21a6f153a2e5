// The flies and lines that the user has entered before. They are stored oldest first.
import { readStoredList, Storage } from '@libs/data-access/storage/storage';

const readStringList = (key: string): string[] =>
  readStoredList(key).filter((item) => typeof item === 'string');

/** Newest first. */
export const recentValues = (key: string) =>
  readStringList(key).reduceRight<string[]>((list, item) => [...list, item], []);

/** A value that is there already, in whatever case, becomes the newest. */
export const upsertMRU = (key: string, value: unknown) => {
  const text = typeof value === 'string' ? value.trim() : '';
  if (!text) return;
  const others = readStringList(key).filter((item) => item.trim().toLowerCase() !== text.toLowerCase());
  Storage.setItem(key, JSON.stringify([...others, text]));
};
