/** Who offers something for a water: shuttles, shops, offices. */
export interface Resource {
  id?: string | number | null;
  name?: string | null;
  description?: string | null;
  url?: string | null;
  phone?: string | null;
  type?: string | null;
  address?: string | null;
  isFlagged?: boolean | null;
  /** A GeoJSON point, as text. */
  geometry?: string | null;
}

/** "https://www.example.com/shop?x=1" to "example.com". */
export const hostOf = (address: string) => {
  const host = address.replace(/^https?:\/\//, '').replace(/^www\./, '');
  return /^[^/]+/.exec(host)?.[0] ?? host;
};

/** Several numbers stand in one text, with commas between them. */
export const phoneNumbers = (phone: string | null | undefined) =>
  (phone ?? '')
    .split(',')
    .map((number) => number.trim())
    .filter(Boolean);

/** Not every description says something. */
export const descriptionOf = ({ description, phone, url }: Resource) =>
  description &&
  description.toLowerCase() !== 'no description' &&
  description !== phone &&
  description !== url
    ? description
    : undefined;

const isPresent = <Item>(item: Item | null | undefined): item is Item => !!item;

/** Without the regulations, by type, in the order in which the types first appear. */
export const groupResources = (resources: readonly (Resource | null)[] | null | undefined) => {
  const groups = new Map<string, Resource[]>();
  for (const resource of (resources ?? []).filter(isPresent)) {
    const type = resource.type || 'OTHER';
    if (type !== 'REGULATION') groups.set(type, [...(groups.get(type) ?? []), resource]);
  }
  return [...groups].map(([type, members]) => ({ type, resources: members }));
};

export const resourcesOf = (resources: readonly (Resource | null)[] | null | undefined, type: string) =>
  (resources ?? []).filter(isPresent).filter((resource) => resource.type === type);
