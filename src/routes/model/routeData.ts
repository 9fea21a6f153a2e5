import { readObjectField } from '@libs/common/records/userContent';

/** What a route's `data` holds. */
export interface RouteData {
  /** One of `routeTypes`, or "tracked". */
  type?: string;
  difficulty?: string;
  features?: string[];
  stickGage?: string;
  /** In cubic feet per second: 0 until the user types a bound, then a text. */
  flowRange?: { min?: string | number | null; max?: string | number | null };
}

export const parseSavedRouteData = (data: unknown): RouteData => readObjectField<RouteData>(data);

export const whitewaterFeatureTags = ['Permit', 'Multi-Day', 'Great scenery', 'Shuttle', 'Portages'];
const flatwaterTags = ['Great Scenery', 'Arduous', 'Easy Peasy', 'Permit', 'Multi-Day'];
export const calmRiverFeatureTags = [...flatwaterTags, 'Parking'];
export const lakeRouteFeatureTags = [...flatwaterTags, 'Portage', 'Hike', 'Dangerous Wildlife'];
export const oceanRouteFeatureTags = [...flatwaterTags, 'Dangerous Wildlife'];

const flowRange = { min: 0, max: 0 };

/** `label` stands in forms, `title` in the route's drawer. `details` are those of the type before any is entered. */
export const routeTypes = [
  {
    type: 'whitewater',
    label: 'White Water',
    title: 'Whitewater Route',
    tags: whitewaterFeatureTags,
    details: { difficulty: '', stickGage: '', flowRange },
  },
  {
    type: 'calmRiver',
    label: 'Calm River',
    title: 'Calm River Route',
    tags: calmRiverFeatureTags,
    details: { flowRange },
  },
  { type: 'lakeRoute', label: 'Lake Route', title: 'Lake Route', tags: lakeRouteFeatureTags, details: {} },
  {
    type: 'oceanRoute',
    label: 'Ocean Route',
    title: 'Ocean Route',
    tags: oceanRouteFeatureTags,
    details: {},
  },
] as const;

export type RouteType = (typeof routeTypes)[number];

export const routeTypeOf = (data: RouteData) => routeTypes.find(({ type }) => type === data.type);

/** Choosing a type drops all that was entered for another. */
export const emptyDataOf = ({ type, details }: RouteType): RouteData => ({ type, features: [], ...details });

export const getDefaultTags = (data: RouteData) => routeTypeOf(data)?.tags ?? [];

export const featuresOf = ({ features }: RouteData) => (Array.isArray(features) ? features : []);

export const getCustomTags = (data: RouteData) =>
  featuresOf(data).filter((tag) => !getDefaultTags(data).includes(tag));
