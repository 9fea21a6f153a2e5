import type { Point, Position } from 'geojson';

import { Collection, type StoredRecord } from '../store';
import { DAY, HOUR, timeOf } from './dates';
import { paddleGroups } from './paddleGroups';
import { places } from './places';
import { sampleUuid } from './sampleUuid';
import { type User, users } from './users';
import { waterById, waters } from './waters';

export interface PaddleEvent extends StoredRecord {
  id: string;
  title: string;
  description?: string | null;
  imageUrl?: string | null;
  startTime: string;
  endTime?: string | null;
  locationName?: string | null;
  /** Some records hold it as text. */
  coordinates: Point | string;
  eventType?: string | null;
  maxAttendees?: number | null;
  groupUuid?: string | null;
  waterId?: number | null;
  poiId?: number | null;
  isEnabled: boolean;
  createdOn: string;
}

export interface EventAttendee extends StoredRecord {
  eventUuid: string;
  status: string;
  respondedOn: string;
}

export const pointAt = (coordinates: Position): Point => ({ type: 'Point', coordinates });

export const positionOf = ({ coordinates }: PaddleEvent): Position => {
  const point: Point = typeof coordinates === 'string' ? JSON.parse(coordinates) : coordinates;
  return point.coordinates;
};

/** `people` are places in the list of users: who made it, who goes and who may. */
type Sample = Partial<PaddleEvent> & { title: string; days: number; people: [number, number[], number[]] };

/** Enough for a second page, each on its day of this week. */
const weeklyPaddles = (): Sample[] =>
  waters
    .all()
    .slice(8, 56)
    .map(({ id, name }, i) => ({
      title: `Weekly paddle: ${name}`,
      days: 1 + (i % 7),
      // Broken where it is farthest away.
      imageUrl: i === 5 ? '/pictures/missing.png' : `/pictures/canoe-weekly-${id}.png`,
      eventType: 'paddle',
      waterId: Number(id),
      people: [6, [6], []],
    }));

const samples = (): Sample[] => {
  const ramp = places.all().find(({ pointOfInterestType }) => pointOfInterestType.id === '2')!;
  const [club, wednesdays] = paddleGroups.all();
  return [
    {
      title: 'Float to the headwaters',
      description: 'Eleven easy miles. Bring lunch, a warm layer and something that floats.',
      imageUrl: '/pictures/canoe-headwaters.png',
      days: 1,
      eventType: 'paddle',
      waterId: 1,
      groupUuid: club!.uuid,
      maxAttendees: 12,
      people: [0, [0, 1, 3, 4], [5]],
    },
    {
      title: 'Gallatin clean-up',
      imageUrl: '/pictures/shore-gallatin.png',
      description: 'Gloves and bags are there. So is coffee.',
      days: 9,
      eventType: 'cleanup',
      waterId: 2,
      people: [1, [1, 2, 6], [0]],
    },
    {
      title: 'Roll session',
      imageUrl: '/pictures/canoe-roll-session.png',
      days: 2,
      eventType: 'clinic',
      poiId: Number(ramp.id),
      locationName: ramp.name,
      coordinates: JSON.stringify(ramp.point),
      groupUuid: wednesdays!.uuid,
      // No place is left.
      maxAttendees: 2,
      people: [1, [1, 3], []],
    },
    {
      title: 'Three Forks sprint',
      days: 16,
      eventType: 'race',
      waterId: 3,
      imageUrl: '/pictures/canoe-sprint.png',
      people: [4, [4, 5, 6, 7], [0, 2]],
    },
    // At an address, and of kinds that the app doesn't offer.
    {
      title: 'Slides and stories',
      imageUrl: '/pictures/camp-stories.png',
      days: 12,
      eventType: 'meetup',
      locationName: 'Public library, Bozeman',
      coordinates: pointAt([-111.0387, 45.6797]),
      people: [5, [5], []],
    },
    {
      title: 'Fly tying for beginners',
      days: 30,
      eventType: 'fly_tying',
      locationName: 'Dillon',
      coordinates: pointAt([-112.6375, 45.2163]),
      people: [6, [], []],
    },
    {
      title: 'Paddle and potluck',
      imageUrl: '/pictures/camp-potluck.png',
      days: -6,
      eventType: 'paddle',
      waterId: 1,
      groupUuid: club!.uuid,
      people: [0, [0, 2], []],
    },
    ...weeklyPaddles(),
  ];
};

const eventUuid = (i: number) => sampleUuid('23', i + 1);

const event = ({ days, people, ...known }: Sample, i: number): PaddleEvent => {
  // In the morning, in the mountains.
  const start = (Math.floor(Date.now() / DAY) + days) * DAY + (16 + (i % 4)) * HOUR;
  const water = waterById(known.waterId);
  return {
    id: String(600 + i),
    uuid: eventUuid(i),
    owner: users.all()[people[0]]!.uuid,
    startTime: i % 2 ? String(start) : new Date(start).toISOString(),
    locationName: water?.name,
    coordinates: pointAt(water?.centerOfWater.coordinates ?? []),
    isEnabled: true,
    createdOn: String(Date.now() - (80 - i) * DAY),
    ...known,
  };
};

export const events = new Collection<PaddleEvent>('event', () => samples().map(event));

export const attendees = new Collection<EventAttendee>('answer', () =>
  samples().flatMap(({ people: [, going, interested] }, i) =>
    [...going, ...interested].map((person, j) => ({
      uuid: sampleUuid('24', i * 20 + j + 1),
      owner: users.all()[person]!.uuid,
      eventUuid: eventUuid(i),
      status: j < going.length ? 'going' : 'interested',
      respondedOn: String(Date.now() - (j + 1) * HOUR),
    })),
  ),
);

export const answersTo = (uuid: string) => attendees.all().filter((answer) => answer.eventUuid === uuid);

export const answerOf = (uuid: string, user?: User) =>
  answersTo(uuid).find(({ owner }) => !!user && owner === user.uuid);

/** Those that aren't over, the next one first. */
export const upcoming = (list: PaddleEvent[]) =>
  list
    .filter(({ startTime, endTime }) => timeOf(endTime ?? startTime) > Date.now())
    .toSorted((a, b) => timeOf(a.startTime) - timeOf(b.startTime));
