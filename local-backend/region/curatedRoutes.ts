import { length } from '@turf/length';
import type { Feature, FeatureCollection, LineString, Point, Position } from 'geojson';

import { lakes, type PlaceProperties, places, rivers } from '.';

type RouteType = 'whitewater' | 'flatwater' | 'lake' | 'ocean';

interface CuratedRouteProperties {
  id: number;
  uuid: string;
  name: string;
  /** The water it runs on. */
  river_id?: string;
  route_type: RouteType;
  waterType: 'WHITEWATER_ROUTE' | 'RIVER_ROUTE' | 'LAKE_ROUTE' | 'OCEAN_ROUTE';
  start_point_uuid: string;
  end_point_uuid: string;
  description: string;
  structured_difficulty: string;
  difficulty: string;
  /** In miles. */
  distance: number;
  /** In metres. */
  len: string;
  states: string;
}

/** Lists are JSON texts, since a tile holds no lists. */
interface RoutePointProperties {
  uuid: string;
  name: string;
  access_route_count: number;
  route_types: string;
  access_routes: string;
  access_routes_end: string;
  difficulties: string;
}

type Route = Feature<LineString, CuratedRouteProperties>;
type Place = Feature<Point, Pick<PlaceProperties, 'uuid' | 'name'>>;

const waterTypes = {
  whitewater: 'WHITEWATER_ROUTE',
  flatwater: 'RIVER_ROUTE',
  lake: 'LAKE_ROUTE',
  ocean: 'OCEAN_ROUTE',
} as const;

const routes: Route[] = [];
const ends = new Map<string, Place>();

interface Stretch {
  from: Place;
  to: Place;
  line: Position[];
  type: RouteType;
  difficulty: string;
  states: string;
  water?: string;
}

const addRoute = ({ from, to, line, type, difficulty, states, water }: Stretch) => {
  for (const end of [from, to]) ends.set(end.properties.uuid, end);
  const id = 20_001 + routes.length;
  const geometry: LineString = { type: 'LineString', coordinates: line };
  const kilometres = length({ type: 'Feature', properties: {}, geometry });
  const name = `${from.properties.name} to ${to.properties.name}`;
  routes.push({
    type: 'Feature',
    id,
    properties: {
      id,
      uuid: `c0a57e00-0000-4000-a000-${String(id).padStart(12, '0')}`,
      name,
      ...(water && { river_id: water }),
      route_type: type,
      waterType: waterTypes[type],
      start_point_uuid: from.properties.uuid,
      end_point_uuid: to.properties.uuid,
      description: `<p>${name}: a good day on the water.</p><p>Leave a car at the take-out first.</p>`,
      structured_difficulty: difficulty,
      difficulty,
      distance: Math.round(kilometres * 6.21371) / 10,
      len: String(Math.round(kilometres * 1000)),
      states,
    },
    geometry,
  });
};

const nearestIndex = (line: Position[], [x = 0, y = 0]: Position) => {
  let nearest = 0;
  let least = Infinity;
  for (const [index, point] of line.entries()) {
    const distance = (point[0]! - x) ** 2 + (point[1]! - y) ** 2;
    if (distance < least) [nearest, least] = [index, distance];
  }
  return nearest;
};

/** Places to launch on a water, in the order of its line. */
const launches = (uuid: string, line: Position[]) =>
  places.features
    .filter(
      ({ properties }) => properties.riverUuid === uuid && [2, 3].includes(properties.pointOfInterestTypeId),
    )
    .map((place) => ({ place, index: nearestIndex(line, place.geometry.coordinates) }))
    .toSorted((a, b) => a.index - b.index);

for (const { properties: river, geometry } of rivers.features) {
  if (!river.name.endsWith('River')) continue;
  const stops = launches(river.uuid, geometry.coordinates);
  // From every fourth launch to the next but one, and from every eighth a longer way too.
  for (let i = 0; i + 2 < stops.length; i += 4)
    for (const to of i % 8 === 0 ? [stops[i + 2], stops[i + 3]] : [stops[i + 2]]) {
      const from = stops[i]!;
      if (!to || to.index - from.index < 2) continue;
      const isWild = i % 8 === 4;
      addRoute({
        from: from.place,
        to: to.place,
        line: geometry.coordinates.slice(from.index, to.index + 1),
        type: isWild ? 'whitewater' : 'flatwater',
        difficulty: isWild ? ['III', 'IV', 'II'][(i / 4) % 3]! : 'I',
        states: river.states,
        water: river.uuid,
      });
    }
}

for (const { properties: lake, geometry } of lakes.features) {
  if (lake.areasqkm < 5) continue;
  const shore = geometry.coordinates[0]!;
  const [from, to] = launches(lake.uuid, shore);
  if (!from || !to) continue;
  addRoute({
    from: from.place,
    to: to.place,
    line: shore.slice(from.index, to.index + 1),
    type: 'lake',
    difficulty: '',
    states: lake.states,
    water: lake.uuid,
  });
}

const harbour = (number: number, name: string, coordinates: Position): Place => ({
  type: 'Feature',
  properties: { uuid: `0cea0000-0000-4000-a000-${String(number).padStart(12, '0')}`, name },
  geometry: { type: 'Point', coordinates },
});
const coast = [
  [-122.52, 47.62],
  [-122.5, 47.6],
  [-122.47, 47.575],
  [-122.42, 47.58],
  [-122.385, 47.59],
];
addRoute({
  from: harbour(1, 'Eagle Harbor', coast[0]!),
  to: harbour(2, 'Alki Beach', coast.at(-1)!),
  line: coast,
  type: 'ocean',
  difficulty: 'II',
  states: 'WA',
});

/** Paddling routes that come with the map. */
export const curatedRoutes: FeatureCollection<LineString, CuratedRouteProperties> = {
  type: 'FeatureCollection',
  features: routes,
};

/** Where these routes start and end. */
export const routePoints: FeatureCollection<Point, RoutePointProperties> = {
  type: 'FeatureCollection',
  features: [...ends.values()].map(({ properties: { uuid, name }, geometry }) => {
    const starting = routes.filter(({ properties }) => properties.start_point_uuid === uuid);
    const ending = routes.filter(({ properties }) => properties.end_point_uuid === uuid);
    const uuids = (list: Route[]) => JSON.stringify(list.map(({ properties }) => properties.uuid));
    const types = new Set([...starting, ...ending].map(({ properties }) => properties.route_type));
    return {
      type: 'Feature',
      properties: {
        uuid,
        name,
        access_route_count: starting.length,
        route_types: JSON.stringify([...types]),
        access_routes: uuids(starting),
        access_routes_end: uuids(ending),
        difficulties: JSON.stringify(starting.map(({ properties }) => properties.structured_difficulty)),
      },
      geometry,
    };
  }),
};
