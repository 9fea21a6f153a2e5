import { Storage } from '@libs/data-access/storage/storage';

/** A set of switches as the user left it. Whatever can't be read counts as never stored. */
export const readStoredVisibilities = (key: string): Record<string, boolean> | undefined => {
  try {
    const stored: unknown = JSON.parse(Storage.getItem(key) || 'null');
    return typeof stored === 'object' && stored ? (stored as Record<string, boolean>) : undefined;
  } catch {
    return undefined;
  }
};

export const readStoredStyleName = (): string => {
  try {
    return Storage.getItem('MAP_STYLE') ?? '';
  } catch {
    return '';
  }
};
