import { ampli } from '@libs/data-access/ampli';
import { INSTALL_ATTRIBUTION_CAPTURED } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { getInstallAttribution } from '@libs/platform/services/attribution';
import { captureException } from '@libs/platform/services/crashReports';

import { asNonEmptyString, CAMPAIGN_KEYS, type CampaignProperties } from './campaignKeys';

export const utmUserPropsFromInstallAttribution = (raw: Record<string, unknown> = {}): CampaignProperties =>
  Object.fromEntries(CAMPAIGN_KEYS.filter((key) => asNonEmptyString(raw[key])).map((key) => [key, raw[key]]));

/** Tells analytics which campaign the installation came from, once in its life. */
export const captureInstallAttributionOnce = async () => {
  if (Storage.getItem(INSTALL_ATTRIBUTION_CAPTURED) !== null) return;
  try {
    const { raw } = await getInstallAttribution();
    Storage.setItem(INSTALL_ATTRIBUTION_CAPTURED, 'true');
    const properties = utmUserPropsFromInstallAttribution(raw as Record<string, unknown>);
    if (Object.keys(properties).length > 0) ampli.identify(undefined, properties);
  } catch (error) {
    captureException(error);
  }
};
