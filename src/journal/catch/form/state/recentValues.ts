// The flies and lines that the user has entered before. They are stored oldest first.
import { Storage } from '@libs/data-access/storage/storage';

const readStringList = (key: string): string[] => {
  try {
    const list: unknown = JSON.parse(Storage.getItem(key) ?? '[]');
    return Array.isArray(list) ? list.filter((item) => typeof item === 'string') : [];
  } catch {
    return [];
  }
};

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
