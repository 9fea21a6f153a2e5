import { Collection, type StoredRecord } from '../store';
import { DAY } from './dates';
import { crowd, neighbours } from './neighbours';
import { sampleUuid } from './sampleUuid';
import { type User, users } from './users';
import { vary } from './vary';
import { type Water, waters } from './waters';

export interface PaddleGroup extends StoredRecord {
  id: string;
  name: string;
  description?: string | null;
  avatarUrl?: string | null;
  coverImageUrl?: string | null;
  region?: string | null;
  createdOn: string;
  waterIds: string[];
}

export interface GroupMember extends StoredRecord {
  groupUuid: string;
  role: 'admin' | 'member';
  joinedOn: string;
}

/** `members` are places in the list of users; the first of them is the admin. */
type Sample = Partial<PaddleGroup> & { name: string; members: number[] };

/** The crowd follows the three who can sign in, and their neighbours. */
const everyoneElse = crowd.map((_, i) => 3 + neighbours.length + i);

const known: Sample[] = [
  {
    name: 'Headwaters Paddle Club',
    description: 'Day trips on the three forks and what they become. Everybody is welcome.',
    avatarUrl: '/pictures/sign-headwaters-club.png',
    coverImageUrl: '/pictures/canoe-headwaters-club.png',
    region: 'MT',
    waterIds: ['1', '2', '3', '4'],
    members: [0, 1, 2, 3, 4, 6, 8],
  },
  // All waters of its region.
  {
    name: 'Wednesday Night Whitewater',
    description: 'Put on at six, off by dark.',
    avatarUrl: '/pictures/sign-wednesday-night.png',
    region: 'MT',
    members: [1, 0, 3, 5],
  },
  { name: 'Western Cape Canoes', region: 'ZA-WC', members: [6, 7] },
  // From a table of regions that is newer than the app's.
  { name: 'Far Side Floaters', region: 'XX-9', description: '', members: [8] },
  {
    name: 'Paddlers anywhere',
    avatarUrl: '/pictures/sign-anywhere.png',
    members: [9, 2, ...everyoneElse],
  },
];

/** Enough small groups for a second page. */
const friendsOfWaters = (): Sample[] =>
  waters
    .all()
    .slice(4, 56)
    .map(({ id, name, states }, i) => ({
      name: `Friends of ${name}`,
      region: states.at(-1),
      waterIds: [id],
      avatarUrl: i === 40 ? '/pictures/missing.png' : null,
      members: [1 + Math.floor(vary(i) * 4), 5 + Math.floor(vary(i, 1) * 5)],
    }));

const samples = () => [...known, ...friendsOfWaters()];

const groupUuid = (i: number) => sampleUuid('21', i + 1);

export const paddleGroups = new Collection<PaddleGroup>('group', () =>
  samples().map(({ members, ...group }, i) => ({
    id: String(700 + i),
    uuid: groupUuid(i),
    owner: users.all()[members[0]!]!.uuid,
    createdOn: String(Date.now() - (60 + i) * DAY),
    waterIds: [],
    ...group,
  })),
);

export const groupMembers = new Collection<GroupMember>('membership', () =>
  samples().flatMap(({ members }, group) =>
    members.map((member, i): GroupMember => {
      const joined = Date.now() - (50 + group - i) * DAY;
      return {
        uuid: sampleUuid('22', group * 100 + i + 1),
        owner: users.all()[member]!.uuid,
        groupUuid: groupUuid(group),
        role: i ? 'member' : 'admin',
        joinedOn: i % 2 ? new Date(joined).toISOString() : String(joined),
      };
    }),
  ),
);

export const membersOf = (uuid: string) => groupMembers.all().filter((member) => member.groupUuid === uuid);

export const membershipIn = (uuid: string, user?: User) =>
  membersOf(uuid).find(({ owner }) => !!user && owner === user.uuid);

/** Without waters of its own, a group is about all of its region. */
export const isAbout = ({ waterIds, region }: PaddleGroup, { id, states }: Water) =>
  waterIds.length > 0 ? waterIds.includes(id) : !!region && states.includes(region);
