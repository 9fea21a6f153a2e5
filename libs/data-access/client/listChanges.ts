import type { Reference } from '@apollo/client';

export const isReference = (value: unknown): value is Reference => !!(value as Reference | null)?.__ref;
/** Of records, as the cache holds it. */
export const isList = (value: unknown): value is Reference[] =>
  Array.isArray(value) && value.every(isReference);

/** What a write has done to a list of records. */
export interface ListChange {
  added: Reference[];
  removed: Reference[];
  /** Whether the new ones stand on top. */
  isFirst: boolean;
}

const without = (list: readonly Reference[], others: readonly Reference[]) => {
  const known = new Set(others.map(({ __ref }) => __ref));
  return list.filter(({ __ref }) => !known.has(__ref));
};

/** Nothing if one of them is no list of records. */
export const listChange = (from: unknown = [], to: unknown): ListChange | undefined => {
  if (!isList(from) || !isList(to)) return undefined;
  const added = without(to, from);
  return { added, removed: without(from, to), isFirst: added.includes(to[0]!) };
};

/** What several changes come to, the oldest first. */
export const inOne = (changes: readonly { list?: ListChange }[]) => {
  let all: ListChange = { added: [], removed: [], isFirst: false };
  for (const { list } of changes) {
    if (!list) continue;
    const { added, removed, isFirst } = list;
    all = {
      added: without(isFirst ? [...added, ...all.added] : [...all.added, ...added], removed),
      removed: [...without(all.removed, added), ...removed],
      isFirst: added.length ? isFirst : all.isFirst,
    };
  }
  return all;
};

/** The list with the change, but without the `deleted`. The same list if it has it already. */
export const changed = (
  list: Reference[],
  { added, removed, isFirst }: ListChange,
  deleted: readonly Reference[],
) => {
  const missing = without(added, [...list, ...deleted]);
  const rest = without(list, removed);
  if (!missing.length && rest.length === list.length) return list;
  return isFirst ? [...missing, ...rest] : [...rest, ...missing];
};
