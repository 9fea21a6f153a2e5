/** The milliseconds of a date that the app sent. */
export const instant = (date: string | Date | null | undefined, otherwise: number) => {
  const time = date ? new Date(date).getTime() : otherwise;
  if (Number.isNaN(time)) throw new Error(`Not a date: ${String(date)}`);
  return time;
};

/** How records keep their times, and the API answers with them. What is missing or null stays so. */
export const stamp = (date?: string | Date | null) => date && String(instant(date, 0));

export const now = () => String(Date.now());

export const newestFirst = <T extends { createdOn?: string | null }>(records: T[]) =>
  records.toSorted((a, b) => Number(b.createdOn) - Number(a.createdOn));
