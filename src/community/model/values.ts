/** A record's number. Digits only: cut from the front of "3f2a…" it would be another record's. */
export const numericId = (id: unknown) => (/^\d+$/.test(String(id).trim()) ? Number(id) : undefined);

/** Ids come as numbers here and as texts there. */
export const isSameId = (one: unknown, other: unknown) => one != null && String(one) === String(other);
