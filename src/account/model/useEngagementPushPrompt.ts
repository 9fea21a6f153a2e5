import { useCallback, useContext } from 'react';

import { ModalsContext } from './ModalsContext';
import { promptEngagementNotificationRequest } from './pushPrompts';

/** Explains notifications, once, to users who have just found something worth hearing about. */
export const useEngagementPushPrompt = () => {
  const modals = useContext(ModalsContext);
  return useCallback(() => {
    // The explanation counts as seen from here on, so somebody must be there to show it.
    if (modals) void promptEngagementNotificationRequest(() => modals.setShowNotificationsModal(true));
  }, [modals]);
};
