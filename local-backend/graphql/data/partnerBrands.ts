import { Collection, type StoredRecord } from '../store';
import { sampleUuid } from './sampleUuid';
import { sampleUser } from './users';

export interface PartnerBrand extends StoredRecord {
  id: string;
  slug: string;
  name: string;
  subtitle?: string;
  description: string;
  benefit: string;
  imageUrl: string;
  mechanic: 'SHARED_CODE' | 'SINGLE_USE_POOL' | 'REDEMPTION_LINK';
  sortOrder: number;
  /** Codes that are left, or the one for everybody. */
  codes: string[];
  url?: string;
  websiteUrl?: string;
}

/** A code from a pool belongs to who claimed it. */
interface Claim extends StoredRecord {
  brandUuid: string;
  code: string;
}

type Sample = Pick<PartnerBrand, 'slug' | 'name' | 'benefit' | 'mechanic'> &
  Partial<PartnerBrand> & { /** What its sign shows. */ emblem: string };

const samples: Sample[] = [
  {
    slug: 'cedar-paddles',
    emblem: 'paddles',
    name: 'Cedar & Ash Paddles',
    subtitle: 'Carved by hand',
    benefit: '15% off every paddle',
    mechanic: 'SHARED_CODE',
    codes: ['TANDREL15'],
    websiteUrl: 'https://cedar-and-ash.example',
  },
  {
    slug: 'drywell',
    emblem: 'drop',
    name: 'Drywell',
    subtitle: 'Bags that stay dry',
    benefit: 'A free 5 litre bag',
    mechanic: 'SINGLE_USE_POOL',
    codes: ['DRY-7F2K', 'DRY-9QXA', 'DRY-3MMB'],
    // Some forget the scheme.
    websiteUrl: 'drywell.example',
  },
  {
    slug: 'river-maps',
    emblem: 'book',
    name: 'Upstream Press',
    subtitle: 'Printed river guides',
    benefit: 'Two guides for the price of one',
    mechanic: 'REDEMPTION_LINK',
    url: 'https://upstream-press.example/members?offer=two-for-one',
  },
  // All codes are gone.
  {
    slug: 'warm-hands',
    emblem: 'mitten',
    name: 'Pogie Works',
    benefit: '$20 off neoprene',
    mechanic: 'SINGLE_USE_POOL',
  },
  // Its link is missing, so getting it fails.
  {
    slug: 'eddy-coffee',
    emblem: 'cup',
    name: 'Eddy Coffee',
    benefit: 'A free bag of beans',
    mechanic: 'REDEMPTION_LINK',
  },
  // The sample user has a code already.
  {
    slug: 'rack-and-strap',
    emblem: 'boat',
    name: 'Rack & Strap',
    subtitle: 'Gets boats home',
    benefit: 'A pair of straps with every rack',
    mechanic: 'SINGLE_USE_POOL',
    codes: ['STRAP-22'],
    websiteUrl: 'https://rack-and-strap.example',
  },
];

const brandUuid = (i: number) => sampleUuid('31', i + 1);

export const partnerBrands = new Collection<PartnerBrand>('brand', () =>
  samples.map(({ emblem, ...known }, i) => ({
    id: String(i + 1),
    uuid: brandUuid(i),
    description: `${known.benefit} for everybody who paddles with us. One per member and season.`,
    imageUrl: `/pictures/sign-${known.slug}-${emblem}.png`,
    sortOrder: i,
    codes: [],
    ...known,
  })),
);

export const claims = new Collection<Claim>('claim', () => [
  {
    uuid: sampleUuid('32', 1),
    owner: sampleUser().uuid,
    brandUuid: brandUuid(samples.length - 1),
    code: 'STRAP-07',
  },
]);
