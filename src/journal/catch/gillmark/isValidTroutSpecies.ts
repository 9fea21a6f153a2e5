/** Any trout by its name, but not the sea trout. */
export const isValidTroutSpecies = (value: unknown) =>
  typeof value === 'string' && /\btrouts?\b/i.test(value) && !/\bsea[\s_-]*trouts?\b/i.test(value);
