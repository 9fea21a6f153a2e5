import { useEffect, useSyncExternalStore } from 'react';

import { LocationUtil } from '@/account/model/LocationUtil';

import { deferredDeepLink } from './handleDeepLinkAction';

/** Asks what a link wants to ask the user, as soon as there is a screen to ask it over. */
export const useDeferredDeepLink = (hasDismissedSplash: boolean) => {
  const wanted = useSyncExternalStore(deferredDeepLink.listen, deferredDeepLink.get);
  useEffect(() => {
    if (!hasDismissedSplash || !wanted) return;
    if (wanted === 'location') void LocationUtil.requestUserLocationOrPromptSettings();
    deferredDeepLink.set(undefined);
  }, [hasDismissedSplash, wanted]);
};
