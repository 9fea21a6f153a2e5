import type { MissingFieldError, MissingTree } from '@apollo/client/cache';

/** `missing` has a text where a field is missing, and else leads to the gaps further in. */
const filled = (value: unknown, missing: MissingTree): unknown => {
  if (typeof missing === 'string') return null;
  const known = value as Record<string, unknown> | undefined;
  const gaps = Object.entries(missing).map(([name, inner]) => [name, filled(known?.[name], inner)]);
  return Object.assign(Array.isArray(value) ? [...value] : { ...known }, Object.fromEntries(gaps));
};

/** Another query has brought a little of the record: this one was never answered. */
const isUnknown = (known: unknown, missing: MissingTree) =>
  typeof missing === 'string' ||
  (!Array.isArray(known) &&
    Object.values(missing).filter((gap) => typeof gap === 'string').length >=
      Object.keys(known ?? {}).filter((name) => name !== '__typename').length);

/** What the cache knows of an answer, with null where something is missing; undefined if it was never fetched. */
export const withoutGaps = <Data>(result: unknown, missing?: MissingFieldError) => {
  const gaps = missing?.missing;
  const known = result as Record<string, unknown> | null;
  if (!known || !gaps || typeof gaps === 'string') return undefined;
  if (Object.entries(gaps).some(([field, gap]) => isUnknown(known[field], gap))) return undefined;
  return filled(known, gaps) as Data;
};
