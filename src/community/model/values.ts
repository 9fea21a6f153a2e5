/** A record's number. Digits only: cut from the front of "3f2a…" it would be another record's. */
export const numericId = (id: unknown) => (/^\d+$/.test(String(id).trim()) ? Number(id) : undefined);

/** Ids come as numbers here and as texts there. */
export const isSameId = (one: unknown, other: unknown) => one != null && String(one) === String(other);

/** For an edit sent with `allowNulls`: the server keeps what is left out, and clears on null. */
export const orCleared = <Value>(now: Value | undefined, before: unknown) =>
  now ?? (before == null ? undefined : null);
