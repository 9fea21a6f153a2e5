import { settings } from '@libs/settings';

import { createAmpli } from '../../Ampli';
import { bare, takes } from '../../eventTable';
import type { WaterName } from '../../properties';
import { sharedEvents } from '../../sharedEvents';

/** A caught fish, as the entry form knows it. */
type Catch =
  | 'anglingMethod airPressureTrend airPressureTrendStatus date estimated_length_body'
  | 'estimated_length_eye estimated_weight estimated_species flow flowSiteId gear_type keptOrReleased'
  | 'lat lineUsed long measured_length notes_added otherGearNotes photo_added species'
  | 'submitted_to_gillmark temperature water_column water_clarity_photo_added water_clarity'
  | 'water_temperature weather_icon weight wind_speed wind_direction waterbody_id waterbody_name'
  | 'humidity moon_phase visibility cloud_cover air_pressure air_pressure_trend'
  | 'air_pressure_trend_status gage_height';

const events = {
  ...sharedEvents,
  cicada_layer_toggled: bare,
  community_feed_find_a_place_tapped: takes(),
  conservation_detail_image_viewed: takes<'organization'>(),
  conservation_submission_autopopulated_flow: takes<'flow organization'>(),
  conservation_submission_autopopulated_waterbody: takes<WaterName | 'organization'>(),
  conservation_submission_autopopulated_weather: takes<'weather organization'>(),
  conservation_submission_cancelled: takes<'organization'>(),
  conservation_submission_saved: takes<'organization'>(),
  conservation_submission_start_error: takes<'message organization'>(),
  conservation_submission_started: takes<'organization'>(),
  empty_state_journal_carousel: takes<
    | 'trigger exit_action exit_slide is_first_view slide_1_view_count slide_2_view_count'
    | 'slide_3_view_count slide_sequence session_duration_ms'
  >(),
  empty_state_my_waters_carousel: takes(),
  fishing_reports: takes(),
  gillmark_get_started_tapped: bare,
  gillmark_next: bare,
  gillmark_opt_in_abandoned: bare,
  gillmark_opt_in_success: bare,
  guidesly_cta_tapped: takes(),
  guidesly_guide_tapped: takes(),
  guidesly_section_viewed: takes(),
  journal_bulk_entry_abandoned: bare,
  journal_bulk_entry_saved: takes<'number_of_entries'>(),
  journal_entry_autopopulated_flow: takes<'flow'>(),
  journal_entry_autopopulated_waterbody: takes<WaterName>(),
  journal_entry_autopopulated_weather: takes<'weather'>(),
  journal_entry_cancelled: bare,
  journal_entry_deleted: takes<'entry_id'>(),
  journal_entry_detail_image_viewed: bare,
  journal_entry_detail_viewed: takes(),
  journal_entry_drawer_image_viewed: bare,
  journal_entry_edit_started: takes<'entry_type'>(),
  journal_entry_error: takes<'message'>(),
  journal_entry_favorited: takes<'entry_id is_favorite'>(),
  journal_entry_saved: takes<Catch>(),
  journal_entry_scan: bare,
  journal_entry_selected: takes(),
  journal_entry_share_failure: takes<'entry_uuid journal_entry_share_failure_reason'>(),
  journal_entry_share_success: takes<'entry_id entry_type fly_pattern gear_type species'>(),
  journal_entry_share_tapped: takes<'entry_uuid'>(),
  journal_entry_start_error: takes<'message'>(),
  journal_entry_started: takes<'entry_type'>(),
  journal_entry_updated: takes<Catch | 'id'>(),
  journal_insights_breakdown_tapped: takes<'journal_insights_breakdown_field journal_insights_module'>(),
  journal_insights_closed: bare,
  journal_insights_filter_defined: takes<
    | 'journal_insights_filter_waterbodies journal_insights_filter_species'
    | 'journal_insights_filter_date_range journal_insights_filter_is_favorited'
  >(),
  journal_insights_filters_closed: bare,
  journal_insights_filters_viewed: takes<'journal_insights_filter_category'>(),
  journal_insights_launched: bare,
  journal_insights_module_closed: takes<'journal_insights_module'>(),
  journal_insights_module_opened: takes<'journal_insights_module'>(),
  map_species_layer_applied: takes(),
  map_tools_fab_tapped: takes(),
  onboarding_fish_species: takes(),
  onboarding_fishing_methods: takes(),
  onboarding_fishing_styles: takes(),
  onboarding_survey_customize_access: takes(),
  onboarding_survey_customize_hydrology: takes(),
  onboarding_survey_features: takes(),
  poi_drawer_shop_section_viewed: takes(),
  poi_drawer_shop_website_tapped: takes(),
  shop_all_reports_viewed: takes<'shop_uuid'>(),
  shop_dashboard_viewed: takes<'shop_uuid user_role'>(),
  shop_report_deleted: takes<'shop_uuid shop_report_uuid'>(),
  shop_report_detail_viewed: takes<'shop_uuid shop_report_uuid source waterbody_uuid'>(),
  shop_report_editor_started: takes<'shop_uuid mode shop_report_uuid'>(),
  shop_report_published: takes<'shop_uuid shop_report_uuid waterbody_uuid mode rating'>(),
  tutorial_viewed: bare,
  vude_reel_flow_abandoned: takes<'step_abandoned'>(),
  vude_reel_flow_started: bare,
  vude_reel_map_view_toggled: bare,
  vude_reel_saved_for_later: bare,
  vude_reel_submitted: takes<'email has_notes heading lat long reel_color reel_style target_river zoom'>(),
  vude_reel_tapped: takes(),
  waterbody_detail_shuttle_navigate: takes(),
  waterbody_detail_species_tapped: takes(),
};

export const createQuillmerePlan = () =>
  createAmpli(events, { version: '39', ...settings.services.analytics.quillmere });
