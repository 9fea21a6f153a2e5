import { settings } from '@libs/settings';

interface Species {
  id: string | number;
  nameCommon?: string | null;
  nameScientific?: string | null;
  thumbnailUrl?: string | null;
}

const pictures = `${settings.dataSources.contentHost}/library/species`;

const describe = ({ id, nameCommon, nameScientific, thumbnailUrl }: Species) => {
  const name = nameCommon ?? '';
  const slug = name.toLowerCase().replace(/\s+/g, '-');
  return {
    id,
    name,
    scientificName: nameScientific ?? '',
    image: `${pictures}/medium-res/${slug}.png`,
    thumbnailUrl: thumbnailUrl || `${pictures}/thumbnails/${slug}-thumbnail.png`,
    status: 'Native',
  };
};

/**
 * Finds species by what people call them: by the whole name, or else by a part of it. Each comes once. No screen
 * uses it: `SpeciesSearchView` searches by itself.
 */
export const createSpeciesMatcher = (list: readonly Species[]) => {
  const byName = new Map(list.map((species) => [species.nameCommon?.toLowerCase() ?? '', species]));
  return (names: readonly string[]) => {
    const found = names.flatMap((name) => {
      const wanted = name.toLowerCase();
      return byName.get(wanted) ?? [...byName].find(([known]) => known.includes(wanted))?.[1] ?? [];
    });
    return [...new Map(found.map((species) => [species.id, species])).values()].map(describe);
  };
};
