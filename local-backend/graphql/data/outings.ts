import type { ActivityType, CraftType } from '../../generated/resolvers';

interface Outing {
  water: string;
  /** Where on the water, as shares of its length. */
  from: number;
  to: number;
  daysAgo: number;
  title: string;
  notes?: string;
  activityType: ActivityType;
  craftType: CraftType;
  classRating?: string;
}

/** What people of the community did lately. Each is a shared trip and the route that belongs to it. */
export const outings: Outing[] = [
  {
    water: 'Gallatin River',
    from: 0.5,
    to: 0.58,
    daysAgo: 1,
    title: 'House Rock before lunch',
    notes: 'Pushy but clean. The eddy above the bridge is gone, so catch the one before.',
    activityType: 'WHITEWATER_RIVER',
    craftType: 'WHITEWATER_KAYAK',
    classRating: 'IV',
  },
  {
    water: 'Madison River',
    from: 0.6,
    to: 0.7,
    daysAgo: 2,
    title: 'Slow boat, fast water',
    notes: 'Wind all afternoon. Start early.',
    activityType: 'FLATWATER_RIVER',
    craftType: 'RAFT',
  },
  {
    water: 'Hebgen Lake',
    from: 0.1,
    to: 0.25,
    daysAgo: 4,
    title: 'Glass until nine',
    activityType: 'LAKE',
    craftType: 'SUP',
  },
  {
    water: 'Missouri River',
    from: 0.1,
    to: 0.2,
    daysAgo: 7,
    title: 'Below the headwaters',
    notes: 'Pelicans! Somebody should count them.',
    activityType: 'FLATWATER_RIVER',
    craftType: 'CANOE',
  },
  {
    water: 'Big Hole River',
    from: 0.4,
    to: 0.5,
    daysAgo: 11,
    title: 'First time in a packraft',
    activityType: 'FLATWATER_RIVER',
    craftType: 'PACK_RAFT',
    classRating: 'II',
  },
  {
    water: 'Yellowstone River',
    from: 0.3,
    to: 0.4,
    daysAgo: 15,
    title: 'Paradise, as promised',
    notes: 'Camped on the second island. The stars were worth the cold feet.',
    activityType: 'FLATWATER_RIVER',
    craftType: 'TOURING_KAYAK',
  },
];
