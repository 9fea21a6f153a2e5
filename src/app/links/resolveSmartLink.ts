import { ampli } from '@libs/data-access/ampli';
import { within } from '@libs/platform/pause';
import { resolveSmartLinkAddress, type SmartLinkResolution } from '@libs/platform/services/attribution';
import { settings } from '@libs/settings';

import { parseSmartLinkAttribution } from '@/app/start/parseSmartLinkAttribution';

import { hostOf, isHostWithin, isWebLink } from './linkParts';

const smartLinkHost = hostOf(settings.services.attribution.smartLink);
/** The service keeps to its own limit; the second one is for when it doesn't. */
const limit = { seconds: 5, milliseconds: 6000 };

export const isSmartLink = (url: string) => isWebLink(url) && isHostWithin(hostOf(url), smartLinkHost);

const ask = (url: string) => within(limit.milliseconds, resolveSmartLinkAddress(url, limit.seconds));

const countOpening = (resolution: SmartLinkResolution) => {
  const attribution = parseSmartLinkAttribution(resolution);
  if (!attribution) return;
  ampli.smartLinkOpened(attribution.eventProps);
  if (Object.keys(attribution.userProps).length > 0) ampli.identify(undefined, attribution.userProps);
};

/** Where a shared or printed link leads. Any other link, and one that can't be looked up, stays as it is. */
export const resolveSmartLink = async (url: string) => {
  if (!isSmartLink(url)) return url;
  const resolution = await ask(url).catch(() => undefined);
  if (resolution) countOpening(resolution);
  return resolution?.destination || url;
};
