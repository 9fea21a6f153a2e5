import { Collection, type StoredRecord } from '../store';
import { DAY, HOUR, timeOf } from './dates';
import { paddleGroups } from './paddleGroups';
import { type Paddling, paddlingOf } from './paddling';
import { ownerOf } from './people';
import { sampleUuid } from './sampleUuid';
import { type User, users } from './users';

export interface Challenge extends StoredRecord {
  id: string;
  groupUuid: string;
  title: string;
  description?: string | null;
  metric: keyof Paddling;
  goal?: number | null;
  unit?: string | null;
  startDate: string;
  endDate: string;
  activityTypes?: string[] | null;
  waterbodyId?: number | null;
  waterbodyName?: string | null;
  createdOn: string;
}

interface Participant extends StoredRecord {
  challengeUuid: string;
}

/** Days from now, and places in the list of users; the first of them made it. */
type Sample = Pick<Challenge, 'title' | 'metric'> &
  Partial<Challenge> & { from: number; to: number; people: number[] };

/** From the first to the last day of the month. */
const thisMonth = () => {
  const now = new Date();
  const last = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, 0));
  return { from: 1 - now.getUTCDate(), to: last.getUTCDate() - now.getUTCDate() };
};

const samples = (): Sample[] => [
  {
    title: 'Thirty miles this month',
    description: 'Any boat, any water.',
    metric: 'distance',
    goal: 30,
    unit: 'miles',
    ...thisMonth(),
    people: [1, 0, 2, 3, 4],
  },
  // A plain ranking.
  { title: 'Most waters', metric: 'unique_waters', from: -40, to: 30, people: [0, 1, 5] },
  {
    title: 'Two days on the Madison',
    metric: 'active_days',
    goal: 2,
    unit: 'days',
    waterbodyId: 1,
    waterbodyName: 'Madison River',
    from: 7,
    to: 35,
    people: [3],
  },
  {
    title: 'First route of the season',
    metric: 'route_count',
    goal: 1,
    unit: 'count',
    from: -90,
    to: -2,
    people: [2, 0, 1, 3],
  },
];

const challengeUuid = (i: number) => sampleUuid('28', i + 1);

export const challenges = new Collection<Challenge>('challenge', () =>
  samples().map(({ from, to, people, ...known }, i) => {
    const today = Math.floor(Date.now() / DAY) * DAY;
    const end = today + (to + 1) * DAY - 1;
    return {
      id: String(400 + i),
      uuid: challengeUuid(i),
      owner: users.all()[people[0]!]!.uuid,
      groupUuid: paddleGroups.all()[0]!.uuid,
      // Midnight in the mountains, and the same day further east.
      startDate: new Date(today + from * DAY + 7 * HOUR).toISOString(),
      endDate: i % 2 ? String(end) : new Date(end).toISOString(),
      createdOn: String(today - 45 * DAY),
      ...known,
    };
  }),
);

export const participants = new Collection<Participant>('participation', () =>
  samples().flatMap(({ people }, i) =>
    people.map((person, j) => ({
      uuid: sampleUuid('29', i * 20 + j + 1),
      owner: users.all()[person]!.uuid,
      challengeUuid: challengeUuid(i),
    })),
  ),
);

export const participantsIn = (uuid: string) =>
  participants.all().filter((participant) => participant.challengeUuid === uuid);

export const participationIn = (uuid: string, user?: User) =>
  participantsIn(uuid).find(({ owner }) => !!user && owner === user.uuid);

export const progressOf = (participant: Participant) => {
  const { metric, goal, startDate, endDate, waterbodyId } = challenges.find(participant.challengeUuid)!;
  const user = ownerOf(participant);
  const period = { from: timeOf(startDate), to: timeOf(endDate), waterId: waterbodyId };
  const currentValue = user ? paddlingOf(user, period)[metric] : 0;
  return {
    uuid: participant.uuid,
    appUser: user,
    currentValue,
    completedAt: goal && currentValue >= goal ? endDate : null,
  };
};
