// What a trip's pickers offer, in their order.
import { ActivityType, CraftType } from '@libs/data-access/generated/graphql';

export const ACTIVITY_TYPES = [
  { label: 'Lake', value: ActivityType.Lake },
  { label: 'Flatwater River', value: ActivityType.FlatwaterRiver },
  { label: 'Whitewater River', value: ActivityType.WhitewaterRiver },
  { label: 'Ocean', value: ActivityType.Ocean },
];

export const CRAFT_TYPES = [
  { label: 'Whitewater Kayak', value: CraftType.WhitewaterKayak },
  { label: 'Raft', value: CraftType.Raft },
  { label: 'Canoe', value: CraftType.Canoe },
  { label: 'SUP', value: CraftType.Sup },
  { label: 'Touring Kayak', value: CraftType.TouringKayak },
  { label: 'Sea Kayak', value: CraftType.SeaKayak },
  { label: 'Pack Raft', value: CraftType.PackRaft },
];

export const WEATHER_PHRASES = [
  'Clear',
  'Sunny',
  'Fair',
  'Mostly Sunny',
  'Partly Cloudy',
  'Mostly Cloudy',
  'Cloudy',
  'Overcast',
  'Fog',
  'Haze',
  'Mist',
  'Light Rain',
  'Rain',
  'Heavy Rain',
  'Showers',
  'Drizzle',
  'Thunderstorms',
  'Light Snow',
  'Snow',
  'Flurries',
  'Sleet',
  'Windy',
];

export const CLASS_RATING_OPTIONS = [
  'I',
  'I+',
  'II-',
  'II',
  'II+',
  'III-',
  'III',
  'III+',
  'IV-',
  'IV',
  'IV+',
  'V',
  'V+',
];

export const activityLabel = (value?: string | null) =>
  ACTIVITY_TYPES.find((type) => type.value === value)?.label ?? null;

export const craftLabel = (value?: string | null) =>
  CRAFT_TYPES.find((type) => type.value === value)?.label ?? null;
