const parts = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** Compares versions such as 1.10 and 1.9.2 number by number. */
export const isNewer = (version: string, than: string) => {
  const [left, right] = [parts(version), parts(than)];
  const length = Math.max(left.length, right.length);
  const at = Array.from({ length }, (_, index) => index).find(
    (index) => (left[index] ?? 0) !== (right[index] ?? 0),
  );
  return at !== undefined && (left[at] ?? 0) > (right[at] ?? 0);
};
