import type { Position } from 'geojson';

import type { Image, ZozedUzor } from '../../generated/resolvers';
import { rivers } from '../../region';
import { Collection, type StoredRecord } from '../store';
import { DAY } from './dates';
import { sampleUuid } from './sampleUuid';
import { type User, users } from './users';

export type Waypoint = ZozedUzor & StoredRecord;

export const isHazard = ({ type }: Waypoint) => type === 'hazard';

/** What the app keeps of a hazard, as far as the backend reads it. */
export interface HazardData {
  description?: string;
  waterBodyId?: string;
  confirmCount?: number;
}

export const hazardData = ({ data }: Waypoint): HazardData => {
  try {
    return JSON.parse(data ?? '{}') ?? {};
  } catch {
    // An unreadable text says nothing.
    return {};
  }
};

const daysAgo = (days: number) => new Date(Date.now() - days * DAY).toISOString();

const riverNamed = (name: string) => rivers.features.find(({ properties }) => properties.name === name)!;

/** A place on a river, as a share of its length. */
const along = (river: string, share: number): Position => {
  const line = riverNamed(river).geometry.coordinates;
  return line[Math.floor(share * line.length)]!;
};

const image = (last: number, name: string): Image => ({
  uuid: sampleUuid('12', last),
  uri: `/pictures/${name}.png`,
  caption: null,
});

type Sample = Partial<Waypoint> & { place: Position; days: number; data?: string };

const waypoint = ({ place, days, ...known }: Sample, number: number, owner: User): Waypoint => ({
  uuid: sampleUuid('11', number),
  owner: owner.uuid,
  geometry: JSON.stringify({ type: 'Point', coordinates: place }),
  notes: '',
  photo: '',
  color: '#06B6D4',
  createdOn: String(Date.now() - days * DAY),
  images: [],
  data: '{}',
  ...known,
});

const marks: Sample[] = [
  {
    title: 'Gravel bar camp',
    // Some types are written with a soft hyphen.
    type: 'camp\u00adsite',
    notes: 'Flat, dry and out of the wind.',
    place: along('Jefferson River', 0.35),
    days: 3,
    data: '{"type":["Primitive"],"number_of_campsites":["1-5"],"details":["Pet Friendly"],"amenities":[],"parking_spaces":["No Parking"]}',
    images: [image(1, 'camp')],
  },
  {
    title: 'Surf wave',
    type: 'play spot',
    color: '#8B5CF6',
    place: along('Yellowstone River', 0.15),
    days: 12,
    data: '{"type":["Wave"],"class":"III","danger_level":"2"}',
    ugc: { id: '11', status: 'P' },
  },
  {
    title: 'Old ferry ramp',
    type: 'boat ramp',
    place: along('Ruby River', 0.55),
    days: 90,
    data: '{"difficulty":"2","details":["Unimproved"],"parking_spaces":["1-5"]}',
    ugc: { id: '12', status: 'A' },
  },
  // With the single picture of older apps, and no list of them.
  {
    title: 'Heron nest',
    type: 'wildlife',
    place: along('Beaverhead River', 0.3),
    days: 900,
    photo: '/pictures/hills.png',
    images: null,
    data: '',
  },
];

/** Nobody can tell where this was. */
const lostSpot: Sample = { title: 'Lost spot', type: 'misc.', place: [], days: 1000, geometry: 'POINT(1 2)' };

interface Report {
  kind: string;
  river: string;
  share: number;
  days: number;
  /** What was done since, and other oddities. */
  since?: object;
}

const hazard = ({ kind, river, share, days, since }: Report, i: number): Sample => ({
  title: `Hazard: ${kind}`,
  type: 'hazard',
  color: '#DC2626',
  notes: 'Keep right.',
  place: along(river, share),
  days,
  images: i % 2 ? [] : [image(20 + i, 'river')],
  data: JSON.stringify({
    type: [kind],
    description: 'Keep right.',
    waterBodyId: String(riverNamed(river).properties.id),
    waterBodyName: river,
    waterBodyUuid: riverNamed(river).properties.uuid,
    reportedAt: daysAgo(days),
    lastConfirmedAt: daysAgo(days),
    confirmCount: 1,
    ...since,
  }),
});

/** Fresh, ageing and old ones, and some that were marked as gone. */
const reports: Report[] = [
  { kind: 'Strainer/Debris', river: 'Jefferson River', share: 0.38, days: 2 },
  { kind: 'New Rapid/Hole', river: 'Gallatin River', share: 0.4, days: 10, since: { confirmCount: 4 } },
  { kind: 'Other', river: 'Ruby River', share: 0.3, days: 45 },
  { kind: 'Low-Head Dam', river: 'Beaverhead River', share: 0.6, days: 5 },
  {
    kind: 'New Sieve',
    river: 'Gallatin River',
    share: 0.6,
    days: 30,
    since: { cleared: true, clearedAt: daysAgo(5), clearedByName: 'Sol Okafor' },
  },
  { kind: 'Water Quality', river: 'Big Hole River', share: 0.5, days: 8, since: { cleared: true } },
];

export const waypoints = new Collection<Waypoint>('waypoint', () => {
  const everybody = users.all().slice(0, 3) as [User, User, User];
  const [me, friend, other] = everybody;
  return [
    ...marks.map((mark, i) => waypoint(mark, i + 1, me)),
    ...reports.map((report, i) => waypoint(hazard(report, i), 20 + i, everybody[i % 3]!)),
    waypoint(lostSpot, marks.length + 1, me),
    waypoint(
      { ...hazard(reports[0]!, 1), place: along('Jefferson River', 0.5), data: 'not json' },
      40,
      other,
    ),
    // What a friend sends a link to.
    waypoint(
      { title: "Maya's beach", type: 'swim', place: along('Madison River', 0.5), days: 50 },
      50,
      friend,
    ),
  ];
});
