/** A pattern if it is one, "^boat", or else a part of the name. Blanks alone filter nothing. */
export const filterPlaces = <Place extends { name?: string | null }>(
  places: readonly Place[],
  search: string,
) => {
  if (!search.trim()) return places;
  let matches: (name: string) => boolean;
  try {
    const pattern = new RegExp(search, 'i');
    matches = (name) => pattern.test(name);
  } catch {
    matches = (name) => name.toLowerCase().includes(search.toLowerCase());
  }
  return places.filter(({ name }) => name && matches(name));
};
