export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

/** The milliseconds of a date that the app sent. */
export const instant = (date: string | Date | null | undefined, otherwise: number) => {
  const time = date ? new Date(date).getTime() : otherwise;
  if (Number.isNaN(time)) throw new Error(`Not a date: ${String(date)}`);
  return time;
};

/** How records keep their times, and the API answers with them. What is missing or null stays so. */
export const stamp = (date?: string | Date | null) => date && String(instant(date, 0));

export const now = () => String(Date.now());

/** A stored time in milliseconds: some records have theirs as ISO 8601 text. */
export const timeOf = (stored?: string | number | null) => Number(stored) || Date.parse(String(stored)) || 0;

export const newestFirst = <T extends { createdOn?: string | number | null }>(records: T[]) =>
  records.toSorted((a, b) => timeOf(b.createdOn) - timeOf(a.createdOn));
