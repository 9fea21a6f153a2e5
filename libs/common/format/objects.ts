const isContainer = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** For plain data: records, lists, texts, numbers, flags and null. */
export const deepEqual = (a: unknown, b: unknown): boolean => {
  if (a === b) return true;
  if (!isContainer(a) || !isContainer(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => key in b && deepEqual(a[key], b[key]));
};

/** A new record of the entries that pass. */
export const filterObject = <Value>(
  record: Record<string, Value>,
  passes: (entry: [string, Value], index: number, entries: [string, Value][]) => boolean,
) => Object.fromEntries(Object.entries(record).filter(passes));
