/** What a text says as JSON; undefined if it can't be read. What is no text is taken as parsed already. */
export const parseJson = (value: unknown): unknown => {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
};
