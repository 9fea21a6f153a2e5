import { settings } from '@libs/settings';

import { createAmpli } from '../../Ampli';
import { bare, takes } from '../../eventTable';
import type { CuratedRoute, Hazard, Poi, Water } from '../../properties';
import { sharedEvents } from '../../sharedEvents';

const events = {
  ...sharedEvents,
  chatbot_regenerate_response_tapped: bare,
  comment_add_queued: takes<Water | Poi | 'comment_origin photo water_name'>(),
  community_feed_bookmark_tapped: takes<Water>(),
  community_feed_distance_radius_tapped: takes<'feed_distance_radius'>(),
  community_feed_find_a_place_tapped: bare,
  community_feed_search_location_tapped: bare,
  community_feed_search_reset_tapped: bare,
  community_feed_search_result_tapped: takes<'feed_search_result'>(),
  community_feed_tapped: bare,
  curated_route_share_failure: takes<CuratedRoute | 'curated_route_share_failure_reason'>(),
  curated_route_share_success: takes<CuratedRoute>(),
  curated_route_share_tapped: takes<CuratedRoute>(),
  event_comment_added: takes<'event_uuid has_image'>(),
  event_created: takes<'event_uuid event_type has_image has_location group_uuid'>(),
  event_detail_viewed: takes<'event_uuid event_type group_uuid'>(),
  event_invites_sent: takes<'event_uuid invite_count'>(),
  event_rsvp_changed: takes<'event_uuid new_status previous_status'>(),
  event_updated: takes<'event_uuid'>(),
  events_home_viewed: bare,
  filter_defined: takes(),
  filter_dismissed: bare,
  filter_reset: bare,
  map_poi_detail_more_cancel: bare,
  map_report_hazard_abandoned: takes<Hazard>(),
  map_report_hazard_invalidated: takes<Hazard>(),
  map_report_hazard_saved_success: takes<Hazard>(),
  map_report_hazard_started: takes<'report_hazard_origin'>(),
  map_report_hazard_validated: takes<Hazard>(),
  map_report_hazard_viewed: takes<Hazard>(),
  map_tap_snackbar_viewed: bare,
  map_tools_fab_tapped: bare,
  onboarding_activity_types: takes<'activity_types'>(),
  onboarding_states: takes(),
  paddle_journal_autopopulated_fields:
    takes<'journal_entry_uuid start_time end_time weather air_temp flow_rate'>(),
  paddle_journal_detail_viewed: takes<'journal_entry_uuid source'>(),
  paddle_journal_edit_started: takes(),
  paddle_journal_entries_bulk_deleted: takes<'deleted_count'>(),
  paddle_journal_entry_deleted: takes<'journal_entry_uuid'>(),
  paddle_journal_entry_saved: takes<
    | 'mode journal_entry_uuid title date has_notes start_time end_time activity_type'
    | 'craft_type class_rating rating route_uuid'
  >(),
  paddle_journal_entry_started: takes<'source entry_path'>(),
  paddle_journal_error: takes<'action message journal_entry_uuid'>(),
  paddle_journal_form_dismissed: takes<'mode entry_path had_changes seconds_on_form'>(),
  paddle_journal_form_viewed: takes<'mode entry_path'>(),
  paddle_journal_list_viewed: bare,
  settings_tutorial_tooltips: bare,
  share_location_preprompt_next: bare,
  user_follow_toggled: takes<'action profile_uuid'>(),
  waterbody_detail_image_zoom: bare,
  waterbody_detail_shop_navigate: takes(),
  wind_flow_banner_tapped: takes<'action_taken waterbody_id waterbody_uuid'>(),
};

export const createTandrelPlan = () =>
  createAmpli(events, { version: '35', ...settings.services.analytics.tandrel });
