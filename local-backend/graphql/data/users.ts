import { createHmac, randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';

import { Collection, nextId, type StoredRecord } from '../store';
import { crowd, neighbours, openProfile } from './neighbours';

export interface User extends StoredRecord {
  id: string;
  userName: string;
  email: string;
  /** Missing for who signs in through Apple or Google. */
  passwordHash?: Buffer;
  createdOn: string;
  updatedOn: string;
  roleId: number;
  affiliateId: number | null;
  firstName?: string | null;
  lastName?: string | null;
  bio?: string | null;
  homeRegion?: string | null;
  paddleTypes?: (string | null)[] | null;
  avatarUrl?: string | null;
  contactInfo?: string | null;
  showBio?: boolean;
  showHomeRegion?: boolean;
  showPaddleTypes?: boolean;
  showWaters?: boolean;
  showActivity?: boolean;
  notificationPreferences?: Record<string, boolean>;
  /** Ids of the bookmarked waters. */
  favoritebodiesofwater: string[];
}

const hash = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 1024 });

export const newUser = (email: string, password?: string, known: Partial<User> = {}): User => {
  const uuid = known.uuid ?? randomUUID();
  const now = new Date().toISOString();
  return {
    uuid,
    owner: uuid,
    id: nextId(),
    userName: email.split('@')[0]!,
    email,
    passwordHash: password === undefined ? undefined : hash(password, uuid),
    createdOn: now,
    updatedOn: now,
    roleId: 2,
    affiliateId: null,
    favoritebodiesofwater: [],
    ...known,
  };
};

export const samplePassword = 'river-time';

/** The user a developer signs in as, two who can sign in too, and people to meet. */
export const users = new Collection<User>('user', () => [
  newUser('paddler@tandrel.example', samplePassword, {
    uuid: '6f1de0a4-52c1-4c0e-9a55-1f7a3b0c2d01',
    id: '1',
    firstName: 'Robin',
    lastName: 'Waters',
    homeRegion: 'MT',
    bio: 'Mostly flat water, sometimes not.',
    paddleTypes: ['fishing_kayak', 'drift_boat'],
    showBio: true,
    showHomeRegion: true,
    notificationPreferences: {},
    // Rivers and a lake: enough for a second page.
    favoritebodiesofwater: [...Array.from({ length: 24 }, (_, i) => String(i + 1)), '5001'],
  }),
  newUser('maya@tandrel.example', samplePassword, {
    uuid: '6f1de0a4-52c1-4c0e-9a55-1f7a3b0c2d02',
    id: '2',
    firstName: 'Maya',
    lastName: 'Lindqvist',
    paddleTypes: ['raft_guide', 'packraft'],
    homeRegion: 'MT',
    bio: 'Guide in summer, teacher in winter.',
    contactInfo: 'maya@tandrel.example',
    avatarUrl: '/pictures/face-maya.png',
    favoritebodiesofwater: ['1', '2', '3', '8'],
    ...openProfile,
  }),
  newUser('sol@tandrel.example', samplePassword, {
    uuid: '6f1de0a4-52c1-4c0e-9a55-1f7a3b0c2d03',
    id: '3',
    firstName: 'Sol',
    lastName: 'Okafor',
    favoritebodiesofwater: ['1', '5'],
  }),
  ...[...neighbours, ...crowd].map(({ userName, ...known }) =>
    newUser(`${userName}@neighbours.example`, undefined, known),
  ),
]);

export const nameOf = ({ firstName, lastName, userName }: User) =>
  [firstName, lastName].filter(Boolean).join(' ') || userName;

export const sampleUser = () => users.find('6f1de0a4-52c1-4c0e-9a55-1f7a3b0c2d01')!;

export const userByEmail = (email: string) => {
  const wanted = email.trim().toLowerCase();
  return users.all().find((user) => user.email.toLowerCase() === wanted);
};

export const hasPassword = (user: User, password: string) =>
  !!user.passwordHash && timingSafeEqual(user.passwordHash, hash(password, user.uuid));

/** Fixed, so that a restart of the backend signs nobody out. */
const secret = process.env.SESSION_SECRET ?? 'local development';
const signature = (text: string) => createHmac('sha256', secret).update(text).digest('base64url');
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** Three parts joined by dots; the app reads the user from the middle one. */
export const tokenFor = (user: User) => {
  const { userName, email, createdOn, updatedOn, id, roleId, affiliateId, uuid } = user;
  const content = [
    encode({ alg: 'HS256', typ: 'JWT' }),
    encode({ userName, email, createdOn, updatedOn, id, roleId, affiliateId, uuid }),
  ].join('.');
  return `${content}.${signature(content)}`;
};

/** Whom a session token belongs to; nobody if it isn't one of ours. */
export const userOf = (token?: string | null) => {
  const [head, body, signed] = token?.split('.') ?? [];
  if (!body || signed !== signature(`${head}.${body}`)) return undefined;
  return users.find(JSON.parse(Buffer.from(body, 'base64url').toString()).uuid);
};
