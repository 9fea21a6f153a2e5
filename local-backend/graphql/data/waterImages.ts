import type { Image } from './images';
import { sampleUuid } from './sampleUuid';
import { vary } from './vary';

const day = 86_400_000;

/**
 * None to five pictures: an old one, the main one, and three by users, of which the last can't be loaded.
 * The large rivers, which everybody opens first, don't have that one.
 */
export const waterImages = (id: number): Image[] =>
  (['canoe', 'river', 'hills', 'camp', 'missing'] as const)
    .map((picture, i) => ({
      uuid: sampleUuid('05', id * 10 + i),
      uri: picture === 'missing' ? '/pictures/missing.png' : `/pictures/${picture}-${id}.png`,
      caption: i > 1 ? 'Taken last weekend.' : null,
      attribution: i < 2 ? 'The river guide' : undefined,
      createdBy: i > 1 ? '2' : undefined,
      createdByUsername: i > 1 ? 'maya' : undefined,
      createdOn: new Date(Date.now() - (i + 1) * 9 * day).toISOString(),
      ugc: i > 1 ? { id: String(id * 10 + i), status: 'A' as const } : undefined,
      isLegacy: i === 0,
      isPrimary: i === 1,
      isContributor: i > 1,
    }))
    .filter((_, i) => vary(id, i, 7) < 0.7 && (i < 4 || id > 8));
