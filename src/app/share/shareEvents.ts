import { ampli } from '@libs/data-access/ampli';
import type { ShareEntity, ShareEvents } from '@libs/ui/sheets/ShareEntityContext';

const getWaterbodyType = (type: string) => {
  const name = type.toLowerCase();
  if (name === 'still_water' || name.includes('lake')) return 'LAKE';
  return name.includes('river') ? 'RIVER' : undefined;
};

/** What analytics hears of each kind of record, by the first word of its link. Others aren't counted. */
const events: Record<string, (entity: ShareEntity, id: string) => ShareEvents> = {
  poi: ({ title, type }, id) => {
    const poi = { poi_id: id, poi_name: title, poi_type: type };
    return {
      tapped: () => ampli.poiShareTapped(poi),
      failure: (reason) => ampli.poiShareFailure({ ...poi, poi_share_failure_reason: reason }),
      success: () => ampli.poiShareSuccess(poi),
    };
  },
  waterbody: ({ title, type, entityNumericId, entityUuid }, id) => {
    const water = {
      waterbody_id: entityNumericId === undefined ? undefined : String(entityNumericId),
      waterbody_name: title,
      waterbody_type: getWaterbodyType(type),
      waterbody_uuid: entityUuid ?? id,
    };
    return {
      tapped: () => ampli.waterbodyShareTapped(water),
      failure: (reason) => ampli.waterbodyShareFailure({ ...water, waterbody_share_failure_reason: reason }),
      success: () => ampli.waterbodyShareSuccess(water),
    };
  },
  route: ({ title }, id) => {
    const route = { user_route_title: title, user_route_uuid: id };
    return {
      tapped: () => ampli.userRouteShareTapped(route),
      failure: (reason) => ampli.userRouteShareFailure({ ...route, user_route_share_failure_reason: reason }),
      success: () => ampli.userRouteShareSuccess(route),
    };
  },
  waypoint: ({ title }, id) => {
    const waypoint = { waypoint_id: id, waypoint_name: title };
    return {
      tapped: () => ampli.waypointShareTapped(waypoint),
      failure: (reason) => ampli.waypointShareFailure({ ...waypoint, waypoint_share_failure_reason: reason }),
      success: () => ampli.waypointShareSuccess(waypoint),
    };
  },
  'curated-route': ({ title, type }, id) => {
    const route = { curated_route_uuid: id, curated_route_name: title, curated_route_type: type };
    return {
      tapped: () => ampli.curatedRouteShareTapped(route),
      failure: (reason) =>
        ampli.curatedRouteShareFailure({ ...route, curated_route_share_failure_reason: reason }),
      success: () => ampli.curatedRouteShareSuccess(route),
    };
  },
};

export const shareEventsOf = (entity: ShareEntity): Partial<ShareEvents> => {
  const [kind = '', id = ''] = entity.deeplinkPath.split('/');
  return entity.events ?? events[kind]?.(entity, id) ?? {};
};
