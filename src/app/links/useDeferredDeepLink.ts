import { platformName } from '@libs/platform/device/platformName';
import { useEffect, useSyncExternalStore } from 'react';

import { useAppLaunch } from '@/account/model/AppLaunchFlowContext';
import { LocationUtil } from '@/account/model/LocationUtil';
import { useModals } from '@/account/model/ModalsContext';

import { deferredDeepLink } from './handleDeepLinkAction';

/** Asks what a link wants to ask the user, as soon as there is a screen to ask it over. */
export const useDeferredDeepLink = (hasDismissedSplash: boolean) => {
  const wanted = useSyncExternalStore(deferredDeepLink.listen, deferredDeepLink.get);
  const { setShowNotificationsModal } = useModals();
  const isAskingForLocation =
    useAppLaunch().currentStep.name === 'allowLocation' && platformName === 'android';
  useEffect(() => {
    if (!hasDismissedSplash || !wanted) return;
    if (wanted === 'notifications') setShowNotificationsModal(true);
    else if (!isAskingForLocation) void LocationUtil.requestUserLocationOrPromptSettings();
    deferredDeepLink.set(undefined);
  }, [hasDismissedSplash, wanted, setShowNotificationsModal, isAskingForLocation]);
};
