/** For values that could be written as JSON, which all of a map's style is. */
export const isEqual = (one: unknown, other: unknown) =>
  one === other || JSON.stringify(one) === JSON.stringify(other);
