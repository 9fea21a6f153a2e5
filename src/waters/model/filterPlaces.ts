const patternOf = (search: string) => {
  try {
    return new RegExp(search, 'i');
  } catch {
    return undefined;
  }
};

/** By a part of the name, "Ramp (North)", or by a pattern, "^boat". Blanks alone filter nothing. */
export const filterPlaces = <Place extends { name?: string | null }>(
  places: readonly Place[],
  search: string,
) => {
  if (!search.trim()) return places;
  const pattern = patternOf(search);
  const text = search.toLowerCase();
  return places.filter(({ name }) => name && (name.toLowerCase().includes(text) || pattern?.test(name)));
};
