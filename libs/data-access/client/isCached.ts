import type { ApolloCache, NormalizedCacheObject } from '@apollo/client';

type Fields = Record<string, unknown>;

/**
 * Whether an answer to a query without arguments says nothing new. To write thousands of records that the cache has
 * already stops a phone for seconds.
 */
export const isCached = (cache: ApolloCache, answer: object) => {
  const records = cache.extract() as NormalizedCacheObject;
  const isKnown = (value: unknown, known: unknown): boolean => {
    if (value === known) return true;
    // A line is kept as text.
    if (Array.isArray(value) && typeof known === 'string') return JSON.stringify(value) === known;
    if (typeof value !== 'object' || typeof known !== 'object' || !value || !known) return false;
    if ('__ref' in known) return isKnown(value, records[known.__ref as string]);
    if (Array.isArray(value) && value.length !== (known as unknown[]).length) return false;
    return Object.keys(value).every((name) => isKnown((value as Fields)[name], (known as Fields)[name]));
  };
  return isKnown(answer, records.ROOT_QUERY);
};
