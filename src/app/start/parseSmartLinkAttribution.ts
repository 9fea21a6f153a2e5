import type { SmartLinkResolution } from '@libs/platform/services/attribution';

import { asNonEmptyString, CAMPAIGN_KEYS, type CampaignProperties } from './campaignKeys';

interface SmartLinkProperties extends CampaignProperties {
  destination: string;
  qr_id?: string;
  network?: string;
  campaign?: string;
  click_id?: string;
  source?: string;
  medium?: string;
  raw?: string;
}

const queryOf = (url: string) => {
  try {
    return new URL(url).searchParams;
  } catch {
    return new URLSearchParams();
  }
};

const toJSON = (raw: object) => {
  try {
    return JSON.stringify(raw);
  } catch {
    return undefined;
  }
};

/** What analytics hears of a link that the attribution service has resolved; nothing if it leads nowhere. */
export const parseSmartLinkAttribution = (resolution?: Partial<SmartLinkResolution>) => {
  const { destination, raw = {} } = resolution ?? {};
  if (!destination) return undefined;

  const query = queryOf(destination);
  const userProps: CampaignProperties = {};
  for (const key of CAMPAIGN_KEYS) {
    const value = query.get(key);
    if (value) userProps[key] = value;
  }

  const field = (name: string) => asNonEmptyString((raw as Record<string, unknown>)[name]);
  const network = field('network');
  const found: SmartLinkProperties = {
    destination,
    ...userProps,
    qr_id: query.get('qr_id') || undefined,
    network,
    campaign: field('campaign') ?? userProps.utm_campaign,
    click_id: field('ko_click_id') ?? field('click_id') ?? field('kochava_click_id'),
    source: userProps.utm_source ?? network,
    medium: userProps.utm_medium,
    raw: Object.keys(raw).length > 0 ? toJSON(raw) : undefined,
  };
  const known = Object.entries(found).filter(([, value]) => value !== undefined);
  return { eventProps: Object.fromEntries(known) as unknown as SmartLinkProperties, userProps };
};
