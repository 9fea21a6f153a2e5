import { contactSupport } from '@libs/common/app/contactSupport';
import { askForReview } from '@libs/platform/appStore/storeReview';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { createObservable } from '@libs/platform/observable';
import { timeSince } from '@libs/platform/pause';

import { isWebLink, normalizeAppLink } from './linkParts';
import { isSmartLink } from './resolveSmartLink';

/** What a link asks for and only the open app can show. */
export type DeferredDeepLinkKind = 'notifications' | 'location';
export const deferredDeepLink = createObservable<DeferredDeepLinkKind | undefined>(undefined);

/** Lets the app come to the front first. */
const soon = (act: () => Promise<unknown>) => {
  setTimeout(() => void act().catch((error) => console.warn('A link could not be followed:', error)), 500);
};

/** The same link may arrive twice, from the system and from a push message. */
const chatPause = 2000;
let lastChat = -Infinity;

const openChat = () => {
  if (timeSince(lastChat) < chatPause) return;
  lastChat = Date.now();
  soon(contactSupport);
};

const actions: Record<string, () => void> = {
  review: () => soon(askForReview),
  intercom: openChat,
  notifications: () => deferredDeepLink.set('notifications'),
  location: () => deferredDeepLink.set('location'),
};

/** Does what a link asks for besides leading to a screen. */
export const handleDeepLinkAction = (url: string) => {
  const name = normalizeAppLink(url);
  if (Object.hasOwn(actions, name)) actions[name]!();
  else if (isWebLink(url) && !isSmartLink(url)) void openInAppBrowser(url);
};
