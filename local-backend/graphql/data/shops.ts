import type { CrowdingLevel, ReportRating, ShopCrewRole, ShopLocation } from '../../generated/resolvers';
import { Collection, type StoredRecord } from '../store';
import { DAY, now, timeOf } from './dates';
import { places } from './places';
import { reportConditions } from './reportConditions';
import { sampleUuid } from './sampleUuid';
import { type User, users } from './users';
import { oneOf } from './vary';

export interface Shop extends StoredRecord {
  id: string;
  slug: string;
  name: string;
  bio?: string | null;
  websiteUrl?: string | null;
  logoUrl?: string | null;
  createdOn: string;
  location?: ShopLocation | null;
  poiId?: string;
  waterIds: string[];
}

/** Its owner is the member; nobody yet, if an invited address has no account. */
export interface ShopCrewMember extends StoredRecord {
  id: string;
  shopId: string;
  role: ShopCrewRole;
  invitedAt: string;
  acceptedAt?: string | null;
  inviteEmail: string;
}

export interface ShopReport extends StoredRecord {
  id: string;
  shopId: string;
  waterId: string;
  rating: ReportRating;
  body: string;
  hatches?: string | null;
  recommendedFlies?: string | null;
  techniques?: string | null;
  outlook?: string | null;
  publishedAt?: string | null;
  createdOn: string;
  updatedOn: string;
  conditions: {
    crowding?: CrowdingLevel | null;
    flowCfs?: number | null;
    flowSource?: string | null;
    waterTempF?: number | null;
    waterTempSource?: string | null;
    weatherSummary?: string | null;
    weatherSource?: string | null;
  };
}

const SHOP = '11';

/** The crew begins with the owner and who joined; a third was only invited. */
interface Sample {
  shop: Partial<Shop>;
  crew: [User?, User?, User?];
  /** An address without an account. */
  invited?: string;
  reports: number;
}

const samples = (): Sample[] => {
  const [me, maya, sol, ana, bo] = users.all();
  return [
    // Several pages of reports.
    {
      shop: { waterIds: ['1', '2', '5001'], bio: 'Guides, flies and hot coffee since 1987.' },
      crew: [me, maya, sol],
      invited: 'newcomer@guides.example',
      reports: 25,
    },
    // Exactly one page.
    { shop: { waterIds: ['2', '3'], logoUrl: ' ', websiteUrl: null }, crew: [ana, me], reports: 10 },
    // Waits for the sample user to sign in.
    { shop: { waterIds: ['5', '1'], bio: null }, crew: [bo, undefined, me], reports: 3 },
    // Neither an address nor a place on the map.
    {
      shop: {
        name: 'Drift & Dram',
        slug: 'drift-and-dram',
        websiteUrl: 'drift-and-dram.example',
        poiId: undefined,
        location: null,
      },
      crew: [sol],
      reports: 0,
    },
  ];
};

const shopId = (i: number) => String(i + 51);

export const shops = new Collection<Shop>('shop', () => {
  const points = places.all().filter(({ pointOfInterestType }) => pointOfInterestType.id === SHOP);
  return samples().map(({ crew, shop }, i) => {
    const { id: poiId, name, point, properties } = points[i * 2]!;
    const [lng, lat] = point.coordinates;
    return {
      id: shopId(i),
      uuid: sampleUuid('33', i + 1),
      owner: crew[0]!.uuid,
      slug: name.toLowerCase().replaceAll(' ', '-'),
      name,
      // Owners type it as they like.
      websiteUrl: properties.url?.replace('https://', ''),
      logoUrl: `/pictures/sign-shop-${i}.png`,
      createdOn: String(Date.now() - 400 * DAY),
      location: { displayName: properties.address, lat, lng },
      poiId,
      waterIds: [],
      ...shop,
    };
  });
});

export const crewMembers = new Collection<ShopCrewMember>('crew member', () =>
  samples().flatMap(({ crew, invited }, number) => {
    const member = (email: string, i: number, user?: User): ShopCrewMember => {
      const time = Date.now() - (300 - i * 30) * DAY;
      return {
        id: String(200 + number * 10 + i),
        uuid: sampleUuid('34', number * 10 + i + 1),
        owner: user?.uuid,
        shopId: shopId(number),
        role: i ? 'CREW' : 'OWNER',
        invitedAt: String(time),
        acceptedAt: i < 2 ? new Date(time + DAY).toISOString() : null,
        inviteEmail: email,
      };
    };
    return [
      ...crew.flatMap((user, i) => (user ? member(user.email, i, user) : [])),
      ...(invited ? [member(invited, crew.length)] : []),
    ];
  }),
);

const texts = [
  'Fishing well below the dam. Start deep and let the sun do the rest.',
  'Tough bite in the wind, but patient anglers did fine.',
  'Streamers early, dries after two. Bring both.',
  'High and off-colour. Fish the edges.',
];

const report = (shop: Shop, i: number): ShopReport => {
  const time = Date.now() - (i * 3 + 1) * DAY;
  const waterId = oneOf(shop.waterIds, i);
  const author = crewMembers.all().filter(({ shopId: id, acceptedAt }) => id === shop.id && acceptedAt);
  return {
    id: String(Number(shop.id) * 100 + i),
    uuid: sampleUuid('35', Number(shop.id) * 100 + i),
    owner: oneOf(author, i).owner,
    shopId: shop.id,
    waterId,
    rating: oneOf(['EXCELLENT', 'GOOD', 'FAIR', 'POOR'], i, 1),
    body: oneOf(texts, i),
    hatches: i % 3 ? 'Blue-winged olives, a few caddis' : null,
    recommendedFlies: i % 2 ? 'Parachute Adams #16, Zebra midge #20' : null,
    techniques: i % 4 ? null : 'Long leader, small split shot',
    outlook: i % 3 ? null : 'Better by the weekend.',
    // A draft's date is that of its making.
    publishedAt: i === 4 ? null : i % 2 ? String(time) : new Date(time).toISOString(),
    createdOn: String(time),
    updatedOn: String(time),
    // Old ones know nothing of their day.
    conditions:
      i % 5 === 3
        ? {}
        : {
            ...reportConditions({ waterbodyId: waterId }, time),
            crowding: oneOf(['LIGHT', 'MODERATE', 'HEAVY', null], i),
          },
  };
};

export const shopReports = new Collection<ShopReport>('report', () =>
  samples().flatMap(({ reports }, i) =>
    Array.from({ length: reports }, (_, j) => report(shops.all()[i]!, j)),
  ),
);

export const crewOf = (id: string) => crewMembers.all().filter((member) => member.shopId === id);

const dateOf = ({ publishedAt, createdOn }: ShopReport) => timeOf(publishedAt ?? createdOn);

/** Newest first. */
export const reportsOf = (id: string) =>
  shopReports
    .all()
    .filter(({ shopId: each }) => each === id)
    .toSorted((a, b) => dateOf(b) - dateOf(a));

/** An invitation belongs to the address that it went to, even before that has an account. */
export const isMeantFor = ({ owner, inviteEmail }: ShopCrewMember, user: User) =>
  owner ? owner === user.uuid : inviteEmail.toLowerCase() === user.email.toLowerCase();

export const accept = (invitation: ShopCrewMember, user: User) =>
  crewMembers.put({ ...invitation, owner: user.uuid, acceptedAt: invitation.acceptedAt ?? now() });

/** No screen of the app accepts an invitation, and no mail is sent here: signing in stands for the mail's link. */
export const acceptInvitations = (user: User) => {
  for (const member of crewMembers.all())
    if (!member.acceptedAt && isMeantFor(member, user)) accept(member, user);
};

export const shopById = (id?: string | null) => shops.all().find((shop) => shop.id === id);

/** The user's role in a shop; none before they accept. */
export const roleIn = (id: string, user?: User) =>
  crewOf(id).find(({ owner, acceptedAt }) => !!user && owner === user.uuid && !!acceptedAt)?.role;
