/** Names that often go together, separated by blanks. */
export type WaterName = 'waterbody_id waterbody_name';
export type Water = WaterName | 'waterbody_type waterbody_uuid';
export type Poi = 'poi_id poi_name poi_type';
export type Station = 'flow_station_id flow_station_name';
export type FollowedStation = Station | 'flow_station_uuid water_name';
export type Condition = 'condition_name condition_uuid has_poi has_waypoint water_name';
export type Regulation = 'regulation_id regulation_name regulation_type';
export type Hazard = 'hazard_comment_body hazard_photo hazard_type';
export type CuratedRoute = 'curated_route_name curated_route_type curated_route_uuid';
export type MapView = 'map_is_3d map_zoom_level';
export type Tracked = 'distance_miles elapsed_time_ms location_error_count';
export type ProfileParts = 'has_avatar has_bio has_home_region';

/** Properties with a fixed set of values. All others take anything. */
interface Values {
  entry_type: 'gallery_fab' | 'map_fab' | 'take_photo' | 'add_photo';
  exit_action: 'close_button' | 'cta_button' | 'swipe_dismiss';
  journal_insights_filter_category: 'all' | 'waterbodies' | 'species' | 'date_range';
  journal_insights_module:
    | 'over_time'
    | 'time_of_day'
    | 'wind_speed'
    | 'wind_direction'
    | 'air_pressure'
    | 'species'
    | 'fly_type'
    | 'stream_flow'
    | 'cloud_cover'
    | 'moon_phase'
    | 'water_temp'
    | 'gage_height'
    | 'flow_amount'
    | '';
  organization: 'public' | 'divo' | 'zuz-adeza';
  step_abandoned: 'choose-location' | 'position-reel';
  trigger: 'auto_first_view' | 'learn_more_button';
  user_role: 'OWNER' | 'CREW';
}

type Split<Names extends string> = Names extends `${infer Name} ${infer Rest}` ? Name | Split<Rest> : Names;

/** All are optional: many events are sent from several places, and few places know everything. */
export type Properties<Names extends string> = {
  [Name in Split<Names>]?: Name extends keyof Values ? Values[Name] : unknown;
};
