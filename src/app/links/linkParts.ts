import { settings } from '@libs/settings';

const scheme = new RegExp(`^(${settings.schemes.join('|')})://`, 'i');

export const isAppLink = (url: string) => scheme.test(url);
export const isWebLink = (url: string) => /^https?:\/\//i.test(url);

/** In lower case; empty for an address that can't be read. */
export const hostOf = (url: string) => {
  try {
    return new URL(url).host.toLowerCase();
  } catch {
    return '';
  }
};

export const isHostWithin = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`);

/** The brand's web pages, whose links may lead into the app. */
export const websiteHost = hostOf(settings.dataSources.website);

/** Empty parts, the query and slashes at the ends don't count. */
export const normalizeDeepLinkPath = (path: string) =>
  path.replace(/\/+/g, '/').replace(/^\//, '').replace(/\?.*$/s, '').replace(/\/$/, '');

/** What an app link says, as in "settings"; a web address stays whole. */
export const normalizeAppLink = (url: string) =>
  url.replace(scheme, '').replace(/\?.*$/s, '').replace(/\/+$/, '').toLowerCase();

/** The part of a link that names a place in the app; nothing for a page elsewhere. */
export const pathInApp = (url: string) => {
  if (isAppLink(url)) return url.replace(scheme, '');
  if (!isWebLink(url) || hostOf(url) !== websiteHost) return undefined;
  const { pathname, search } = new URL(url);
  return pathname + search;
};
