import type { JournalEntry as ApiEntry } from '../../generated/resolvers';
import { Collection, type StoredRecord } from '../store';
import { HOUR, DAY } from './dates';
import { gaugeOn, measuredAt } from './measured';
import { outings } from './outings';
import { sampleUuid } from './sampleUuid';
import { sampleUser, type User, users } from './users';
import { type Water, waters } from './waters';

export type JournalEntry = Omit<ApiEntry, 'routes' | 'zozedUzors'> &
  StoredRecord & {
    routeUuids?: string[] | null;
    zozedUzorUuids?: string[] | null;
  };

const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

/** `isMeasured`: with the conditions of its time and water. */
type Sample = Partial<JournalEntry> & { daysAgo: number; water?: string; isMeasured?: boolean };

const textOf = (value: number | null) => (value === null ? null : String(value));

const conditions = (time: number, { id, centerOfWater }: Water) => {
  const now = measuredAt(time, centerOfWater.coordinates, gaugeOn(id));
  return {
    airTemp: String(now.currentTemp),
    weatherPhrase: now.phrase,
    weatherIcon: now.icon,
    windSpeed: String(now.wind.speed),
    windDirection: now.wind.direction,
    cloudCover: String(now.cloudCover),
    flowAmount: textOf(now.flow),
    flowUnit: now.flow === null ? null : 'cfs',
    gageHeight: textOf(now.gageHeight),
    waterTemp: textOf(now.waterTemp),
    waterTempUnit: now.waterTemp === null ? null : '°F',
  };
};

const entry = (
  { daysAgo, water: name, isMeasured, ...known }: Sample,
  number: number,
  owner: User,
): JournalEntry => {
  // From ten to two, in the mountains.
  const start = Math.floor(Date.now() / DAY - daysAgo) * DAY + 17 * HOUR;
  const water = waters.all().find((each) => each.name === name);
  return {
    id: String(830_000 + number),
    uuid: sampleUuid('17', number),
    owner: owner.uuid,
    createdBy: owner.id,
    createdOn: String(start + 6 * HOUR),
    updatedOn: String(start + 6 * HOUR),
    tripDate: dayOf(start),
    startTime: new Date(start).toISOString(),
    endTime: new Date(start + 4 * HOUR).toISOString(),
    isPublic: false,
    tags: [],
    images: [],
    ...(water && { closestWaterbodyId: water.id, closestWaterbodyName: water.name }),
    ...(water && isMeasured && conditions(start, water)),
    ...known,
  };
};

const image = (last: number, name: string, caption: string | null = null) => ({
  uuid: sampleUuid('18', last),
  uri: `/pictures/${name}.png`,
  caption,
});

const midnight = (daysAgo: number) => `${dayOf(Date.now() - daysAgo * DAY)}T00:00:00.000Z`;

const trips = (): Sample[] => [
  {
    title: 'Jefferson with the kids',
    daysAgo: 3,
    water: 'Jefferson River',
    activityType: 'FLATWATER_RIVER',
    craftType: 'CANOE',
    rating: 5,
    notes: 'Two eagles, one lost hat. The left channel is open again.',
    isMeasured: true,
    distance: 7.4,
    averageSpeed: 3.1,
    routeUuids: [sampleUuid('09', 1)],
    zozedUzorUuids: [sampleUuid('11', 1)],
    images: [image(1, 'canoe', 'Lunch on the gravel bar'), image(2, 'river'), image(6, 'gravel-bar')],
  },
  {
    title: 'Upper canyon, top to bottom',
    daysAgo: 20,
    water: 'Yellowstone River',
    activityType: 'WHITEWATER_RIVER',
    craftType: 'WHITEWATER_KAYAK',
    classRating: 'III+',
    rating: 4,
    isPublic: true,
    isMeasured: true,
    routeUuids: [sampleUuid('09', 2)],
    zozedUzorUuids: [sampleUuid('11', 2)],
    images: [image(4, 'hills')],
  },
  // A day without a time, as the server tells it.
  {
    title: 'Sunday on the lake',
    daysAgo: 41,
    water: 'Ennis Lake',
    activityType: 'LAKE',
    craftType: 'SUP',
    startTime: midnight(41),
    endTime: midnight(41),
  },
  // The day as its last second, which is the next day in Europe.
  {
    title: 'The long float',
    daysAgo: 160,
    water: 'Madison River',
    craftType: 'RAFT',
    // Some gauges only tell their height.
    flowAmount: '4.6',
    flowUnit: 'ft',
    tripDate: String(Date.parse(midnight(160)) + DAY - 1000),
    rating: 3,
  },
  // Only what can't be missing.
  { title: 'Untitled trip', daysAgo: 400, tripDate: null, startTime: null, endTime: null, tags: null },
];

/** Two trips of a friend: one for everybody, one for nobody else. */
const friendsTrips = (): Sample[] => [
  {
    title: 'Morning run before work',
    daysAgo: 6,
    water: 'Gallatin River',
    activityType: 'WHITEWATER_RIVER',
    craftType: 'PACK_RAFT',
    classRating: 'II+',
    rating: 5,
    isPublic: true,
    notes: 'Fun at this level. Watch the log at the second bend.',
    isMeasured: true,
    routeUuids: [sampleUuid('09', 51)],
    images: [image(5, 'bend', 'The second bend')],
  },
  { title: 'My secret creek', daysAgo: 9, isPublic: false },
];

const communityTrips = (): Sample[] =>
  outings.map((outing, i) => ({
    ...outing,
    isPublic: true,
    rating: 3 + (i % 3),
    isMeasured: i % 2 === 0,
    routeUuids: [sampleUuid('09', 61 + i)],
    images: i % 3 ? [] : [image(61 + i, `river-${i}`), image(71 + i, `camp-${i}`, 'Worth the detour')],
  }));

export const journalEntries = new Collection<JournalEntry>('journal entry', () => [
  ...trips().map((trip, i) => entry(trip, i + 1, sampleUser())),
  ...friendsTrips().map((trip, i) => entry(trip, i + 51, users.all()[1]!)),
  ...communityTrips().map((trip, i) => entry(trip, i + 61, users.all()[i + 2]!)),
]);
