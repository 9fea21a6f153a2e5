import type { JournalEntry as ApiEntry } from '../../generated/resolvers';
import { Collection, type StoredRecord } from '../store';
import { HOUR, DAY } from './dates';
import { outings } from './outings';
import { sampleUuid } from './sampleUuid';
import { sampleUser, type User, users } from './users';
import { waters } from './waters';

export type JournalEntry = Omit<ApiEntry, 'routes' | 'zozedUzors'> &
  StoredRecord & {
    routeUuids?: string[] | null;
    zozedUzorUuids?: string[] | null;
  };

const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

type Sample = Partial<JournalEntry> & { daysAgo: number; water?: string };

const linked = (name?: string) => {
  const water = name && waters.all().find((each) => each.name === name);
  return water ? { closestWaterbodyId: water.id, closestWaterbodyName: water.name } : {};
};

const entry = ({ daysAgo, water, ...known }: Sample, number: number, owner: User): JournalEntry => {
  // From ten to two, in the mountains.
  const start = Math.floor(Date.now() / DAY - daysAgo) * DAY + 17 * HOUR;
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
    ...linked(water),
    ...known,
  };
};

const image = (last: number, name: string, caption: string | null = null) => ({
  uuid: sampleUuid('18', last),
  uri: `/pictures/${name}.png`,
  caption,
});

const weather = {
  airTemp: '71',
  weatherPhrase: 'Partly Cloudy',
  weatherIcon: 'wi wi-day-cloudy',
  windSpeed: '6.4',
  windDirection: 'WNW',
  cloudCover: '45',
};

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
    ...weather,
    flowAmount: '1210',
    flowUnit: 'cfs',
    gageHeight: '3.9',
    waterTemp: '13.2',
    waterTempUnit: 'deg C',
    distance: 7.4,
    averageSpeed: 3.1,
    routeUuids: [sampleUuid('09', 1)],
    zozedUzorUuids: [sampleUuid('11', 1)],
    images: [image(1, 'canoe', 'Lunch on the gravel bar'), image(2, 'river'), image(3, 'missing')],
  },
  {
    title: 'Upper canyon, high water',
    daysAgo: 20,
    water: 'Yellowstone River',
    activityType: 'WHITEWATER_RIVER',
    craftType: 'WHITEWATER_KAYAK',
    classRating: 'III+',
    rating: 4,
    isPublic: true,
    ...weather,
    // Some gauges only tell their height.
    flowAmount: '4.6',
    flowUnit: 'ft',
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
    ...weather,
    routeUuids: [sampleUuid('09', 51)],
    images: [image(5, 'river', 'The second bend')],
  },
  { title: 'My secret creek', daysAgo: 9, isPublic: false },
];

const communityTrips = (): Sample[] =>
  outings.map((outing, i) => ({
    ...outing,
    isPublic: true,
    rating: 3 + (i % 3),
    ...(i % 2 ? {} : { ...weather, flowAmount: String(900 + i * 70), flowUnit: 'cfs', waterTemp: '52' }),
    routeUuids: [sampleUuid('09', 61 + i)],
    images: i % 3 ? [] : [image(61 + i, 'river'), image(71 + i, 'camp', 'Worth the detour')],
  }));

export const journalEntries = new Collection<JournalEntry>('journal entry', () => [
  ...trips().map((trip, i) => entry(trip, i + 1, sampleUser())),
  ...friendsTrips().map((trip, i) => entry(trip, i + 51, users.all()[1]!)),
  ...communityTrips().map((trip, i) => entry(trip, i + 61, users.all()[i + 2]!)),
]);
