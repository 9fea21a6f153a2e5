import { type ContentCard, followContentCards } from '@libs/platform/services/messaging';
import { useEffect, useState } from 'react';

/** The places for campaigns, as their cards name them in `extras.feed_type`. */
export const ContentCardFeedTypes = {
  ExploreList: 'explore_list',
  FlowStationDrawer: 'flow_station_drawer',
  JournalList: 'journal_list',
  MyWatersList: 'my_waters_list',
  OfflineMapsList: 'offline_maps_list',
  RouteDrawer: 'route_drawer',
  SpeciesDrawer: 'species_drawer',
  WaterbodyDrawer: 'waterbody_drawer',
  WaypointDrawer: 'waypoint_drawer',
  LodgePoiDrawer: 'lodge_poi_drawer',
  ShopPoiDrawer: 'shop_poi_drawer',
} as const;

export type ContentCardFeed = (typeof ContentCardFeedTypes)[keyof typeof ContentCardFeedTypes];

export const useBrazeContentCards = (feed: ContentCardFeed) => {
  const [cards, setCards] = useState<ContentCard[]>([]);
  useEffect(() => followContentCards(setCards), []);
  return cards.filter(({ extras }) => extras?.feed_type === feed);
};
