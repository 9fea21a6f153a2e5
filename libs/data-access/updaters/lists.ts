import type { ApolloCache, Reference } from '@apollo/client';
import type { ModifierDetails, StoreObject } from '@apollo/client/cache';

interface Item {
  uuid?: string | null;
}

/**
 * The cached list with the record at its end, and no earlier copy of it. A reference is made of the record's type
 * and uuid, so there is no need to read each one's uuid, which takes seconds in long lists.
 */
export const dedupeAndAppendByUuid = (
  existing: readonly Reference[],
  item: Item | null | undefined,
  { toReference }: Pick<ModifierDetails, 'toReference'>,
) => {
  const reference = item && toReference(item as Parameters<typeof toReference>[0]);
  if (!reference) return existing;
  return [...existing.filter(({ __ref }) => __ref !== reference.__ref), reference];
};

/** Changes a root list wherever it is cached, whatever it was fetched with. Returns whether it was anywhere. */
const changeList = (
  cache: ApolloCache,
  field: string,
  change: (existing: readonly Reference[], details: ModifierDetails) => readonly Reference[],
) => {
  let isCached = false;
  cache.modify<Record<string, readonly Reference[]>>({
    fields: {
      [field]: (existing, details) => {
        isCached = true;
        return change(existing as readonly Reference[], details);
      },
    },
  });
  return isCached;
};

export const appendToList = (cache: ApolloCache, field: string, item: Item | null | undefined) =>
  changeList(cache, field, (existing, details) => dedupeAndAppendByUuid(existing, item, details));

/** Puts a record first. `isObsolete` tells by its uuid what leaves the list besides an earlier copy. */
export const prependToList = (
  cache: ApolloCache,
  field: string,
  item: Item,
  isObsolete: (uuid: string) => boolean = () => false,
) =>
  changeList(cache, field, (existing, details) => {
    const others = existing.filter((each) => {
      const uuid = String(details.readField('uuid', each));
      return uuid !== item.uuid && !isObsolete(uuid);
    });
    return [...dedupeAndAppendByUuid([], item, details), ...others];
  });

/** Takes many at once: one by one, emptying a list of a thousand takes seconds. */
export const removeFromList = (
  cache: ApolloCache,
  field: string,
  ...uuids: (string | null | undefined)[]
) => {
  const gone = new Set<unknown>(uuids);
  return changeList(cache, field, (existing, { readField }) =>
    existing.filter((each) => !gone.has(readField('uuid', each))),
  );
};

/** Adds a picture to a cached record, unless it is there already. */
export const addImage = (
  cache: ApolloCache,
  typename: string,
  record: (Item & { images?: readonly Item[] | null }) | null | undefined,
) => {
  const image = record?.images?.[0];
  if (!image) return;
  cache.modify({
    id: cache.identify({ __typename: typename, uuid: record.uuid }),
    fields: {
      images: (existing: readonly Reference[] | null, details) =>
        existing?.some((each) => details.readField('uuid', each) === image.uuid)
          ? existing
          : // Also puts the picture itself into the cache, unless an answer has done so.
            [...(existing ?? []), details.toReference(image as StoreObject, true)!],
    },
  });
};
