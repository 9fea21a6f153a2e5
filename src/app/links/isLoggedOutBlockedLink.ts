import { AUTH_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { settings } from '@libs/settings';

import {
  hostOf,
  isAppLink,
  isHostWithin,
  isWebLink,
  normalizeAppLink,
  normalizeDeepLinkPath,
  websiteHost,
} from './linkParts';

const openToAll = ['review', 'intercom', ...(settings.testHandles ? ['dev'] : [])];

const pathOf = (url: string) => {
  if (isAppLink(url)) return normalizeAppLink(url);
  if (isWebLink(url) && isHostWithin(hostOf(url), websiteHost))
    return normalizeDeepLinkPath(new URL(url).pathname);
  return undefined;
};

/** Whether a link leads to where only a signed-in user may go, and there is none. */
export const isLoggedOutBlockedLink = (url: string) => {
  if (Storage.getItem(AUTH_KEY)) return false;
  const path = pathOf(url);
  return path !== undefined && !openToAll.includes(path.split('/')[0]!);
};
