import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { openLink } from '@libs/platform/links/links';
import { openInMaps } from '@libs/platform/links/openInMaps';
import type { Point } from 'geojson';

import { geocodeAddress } from '@/search/model/geocodePlaces';

import { formatPhoneNumber } from './formatPhoneNumber';

/** People write their site without "https://". What has another scheme is no website. */
export const websiteAddress = (text: string) => {
  const url = text.trim();
  if (/^https?:\/\//i.test(url)) return url;
  return !url || /^[a-z][a-z\d+.-]*:(?!\d)/i.test(url) ? undefined : `https://${url}`;
};

/** In the phone's browser. */
export const openWebsite = async (text: string) => {
  const url = websiteAddress(text);
  return !!url && openLink(url);
};

interface Whereabouts {
  address?: string | null;
  geometry?: Point | null;
}

export type Link =
  | { type: 'phone' | 'web'; data?: string | null }
  | { type: 'location'; data?: Whereabouts | null };

/** Without something to display there is no link. */
interface FormattedLink {
  display: string;
  uri: string;
}

const none: FormattedLink = { display: '', uri: '' };

/** Only numbers of North America. */
export const formatPhone = (text: string): FormattedLink => {
  const digits = /^1?(\d{10})$/.exec(text.replace(/\D/g, ''))?.[1];
  return digits ? { display: formatPhoneNumber(digits), uri: `tel:+1${digits}` } : none;
};

/** An address with a scheme shows its host; one without shows as it was written. */
export const formatUrl = (text: string): FormattedLink => {
  const [before = '', rest] = text.trim().split(/https?:\/\/(?:www\.)?/i);
  const uri = websiteAddress(rest ? text.slice(text.search(/https?:\/\//i)) : before);
  return uri ? { display: rest ? rest.split(/[/?]/)[0]! : before, uri } : none;
};

export const formatData = ({ type, data }: Link): FormattedLink => {
  if (typeof data !== 'string') return { ...none, display: (type === 'location' && data?.address) || '' };
  if (type === 'phone') return formatPhone(data);
  return type === 'web' ? formatUrl(data) : none;
};

const showLocation = async ({ address, geometry }: Whereabouts) => {
  const position = geometry?.coordinates ?? (await geocodeAddress(address ?? '').catch(() => undefined));
  if (areValidCoordinates(position)) await openInMaps({ longitude: position[0], latitude: position[1] });
};

/** Dials, shows a page over the app, or hands a place to a maps app. */
export const followLink = async (link: Link) => {
  const { uri } = formatData(link);
  if (link.type === 'location') await showLocation(link.data ?? {});
  else if (link.type === 'phone') await openLink(uri);
  else if (!(await openInAppBrowser(uri))) console.error('The page could not be opened:', uri);
};
