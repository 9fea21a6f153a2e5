import type { Catch } from '@/journal/model/catches';

export const INSIGHT_TITLES = {
  over_time: 'Fish Caught Over Time',
  time_of_day: 'Fish Caught by Time of Day',
  wind_speed: 'Fish Caught by Wind Speed',
  wind_direction: 'Fish Caught by Wind Direction',
  air_pressure: 'Fish Caught by Air Pressure',
  species: 'Fish Caught by Species',
  fly_type: 'Fish Caught by Fly Type',
  stream_flow: 'Fish Caught by Stream Flow',
  cloud_cover: 'Fish Caught by Cloud Cover',
  moon_phase: 'Fish Caught by Moon Phase',
  water_temp: 'Fish Caught by Water Temperature',
};
export type InsightType = keyof typeof INSIGHT_TITLES;

/** Once a water is chosen, the stream flow's page has these two halves. */
export const STREAM_FLOW_HALVES = ['gage_height', 'flow_amount'] as const;
export type StreamFlowHalf = (typeof STREAM_FLOW_HALVES)[number];

/** Of the pages. The cards have an order of their own. */
export const INSIGHT_ORDER = Object.keys(INSIGHT_TITLES) as InsightType[];

export interface CardProps {
  /** The catches that pass the filters. */
  images: readonly Catch[];
  onPress: (insight: InsightType, targetInsight?: StreamFlowHalf) => void;
}

export interface PageProps {
  images: readonly Catch[];
  currentInsight: InsightType;
  /** Moves on to another page. */
  onTabChange: (page: InsightType | StreamFlowHalf) => void;
}
