/** What an advertisement's link says about its campaign. */
export const CAMPAIGN_KEYS = [
  'utm_source',
  'utm_medium',
  'utm_campaign',
  'utm_content',
  'utm_term',
  'utm_id',
] as const;

export type CampaignProperties = Partial<Record<(typeof CAMPAIGN_KEYS)[number], string>>;

export const asNonEmptyString = (value: unknown) =>
  typeof value === 'string' && value.length > 0 ? value : undefined;
