import { length } from '@turf/length';
import type { Position } from 'geojson';

import type { Route as ApiRoute } from '../../generated/resolvers';
import { lakes, rivers } from '../../region';
import { Collection, type StoredRecord } from '../store';
import { HOUR, DAY } from './dates';
import { outings } from './outings';
import { sampleUuid } from './sampleUuid';
import { sampleUser, users } from './users';
import { round, vary } from './vary';

export type Route = ApiRoute & StoredRecord;

export const milesOf = (coordinates: Position[]) =>
  round(
    length(
      { type: 'Feature', properties: {}, geometry: { type: 'LineString', coordinates } },
      { units: 'miles' },
    ),
    2,
  );

/** Part of a water's line, as shares of its length. */
const stretch = (water: string, from: number, to: number): Position[] => {
  const river = rivers.features.find(({ properties }) => properties.name === water);
  const lake = lakes.features.find(({ properties }) => properties.name === water);
  const line = river?.geometry.coordinates ?? lake!.geometry.coordinates[0]!;
  return line.slice(Math.floor(from * line.length), Math.ceil(to * line.length));
};

/** A receiver's track wanders around the true way. */
const tracked = (line: Position[]) =>
  line.map(([x, y], i) => [x! + (vary(i) - 0.5) * 0.0004, y! + (vary(i, 1) - 0.5) * 0.0004]);

const whitewater = {
  type: 'whitewater',
  difficulty: 'III+',
  flowRange: { min: '600', max: '2400' },
  stickGage: 'Above the second mark on the pier',
  features: ['Great scenery', 'Shuttle'],
};

const image = (last: number, name: string, caption: string | null) => ({
  uuid: sampleUuid('10', last),
  uri: `/pictures/${name}.png`,
  caption,
});

type Sample = Partial<Route> & { line: Position[]; daysAgo: number };

const samples = (): Sample[] => {
  const now = Date.now();
  const hours = (daysAgo: number, hour: number) => now - daysAgo * DAY + hour * HOUR;
  return [
    {
      title: 'Jefferson River, bridge to bridge',
      line: tracked(stretch('Jefferson River', 0.3, 0.42)),
      daysAgo: 3,
      data: '{"type":"tracked"}',
      routeSource: 'TRACKED',
      speed: 3.1,
      elevationGain: 12,
      elevationLoss: 96,
      startTime: new Date(hours(3, -3)).toISOString(),
      // The last position's time, as receivers tell it.
      endTime: String(hours(3, 0)),
      images: [image(1, 'canoe', 'Ready to go'), image(2, 'river', null)],
    },
    {
      title: 'Upper canyon',
      line: stretch('Yellowstone River', 0.1, 0.2),
      daysAgo: 20,
      notes: 'Scout the third rapid from river left.',
      data: JSON.stringify(whitewater),
      images: [image(3, 'hills', 'The third rapid')],
    },
    {
      title: 'Evening round on the lake',
      line: stretch('Ennis Lake', 0.1, 0.3),
      daysAgo: 41,
      data: '{"type":"lakeRoute","features":["Great Scenery"]}',
      ugc: { id: '1', status: 'P' },
    },
    {
      title: 'Ruby meadows',
      line: stretch('Ruby River', 0.5, 0.6),
      daysAgo: 200,
      data: '{"type":"calmRiver","features":["Easy Peasy"],"flowRange":{"min":0,"max":"900"}}',
      ugc: { id: '2', status: 'A' },
    },
    {
      title: 'Short cut past the weir',
      line: stretch('Beaverhead River', 0.4, 0.45),
      daysAgo: 230,
      data: '{}',
      ugc: { id: '3', status: 'R' },
    },
    // Hidden on the map, and from an app that left half of it out.
    {
      title: null,
      notes: null,
      line: stretch('Big Hole River', 0.2, 0.3),
      daysAgo: 700,
      data: 'not json',
      distance: null,
      isVisible: false,
      routeSource: null,
    },
  ];
};

const route = ({ line, daysAgo, ...known }: Sample, i: number, owner = sampleUser()): Route => {
  const createdOn = String(Date.now() - daysAgo * DAY);
  return {
    id: String(800_001 + i),
    uuid: sampleUuid('09', i + 1),
    owner: owner.uuid,
    createdBy: owner.id,
    createdOn,
    updatedOn: createdOn,
    notes: '',
    geom: { type: 'LineString', coordinates: line },
    distance: milesOf(line),
    isVisible: true,
    routeSource: 'MEASURED',
    images: [],
    ...known,
  };
};

export const routes = new Collection<Route>('route', () => [
  ...samples().map((sample, i) => route(sample, i)),
  // What a friend sends a link to.
  route(
    {
      title: "Maya's favourite",
      line: stretch('Jefferson River', 0.7, 0.8),
      daysAgo: 60,
      data: '{"type":"calmRiver"}',
      images: [image(4, 'camp', 'Lunch here')],
    },
    50,
    users.all()[1],
  ),
  ...outings.map(({ water, from, to, daysAgo, title }, i) => {
    const end = Date.now() - daysAgo * DAY;
    return route(
      {
        // Without a title it is just a completed route.
        title: i % 3 === 2 ? null : title,
        line: stretch(water, from, to),
        daysAgo,
        data: '{}',
        routeSource: i % 2 ? 'MEASURED' : 'TRACKED',
        speed: 2.4 + i / 4,
        elevationGain: 10 * i,
        startTime: new Date(end - 3 * HOUR).toISOString(),
        endTime: new Date(end).toISOString(),
      },
      60 + i,
      users.all()[i + 2],
    );
  }),
]);
