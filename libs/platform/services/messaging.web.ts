import { requestPermission } from '../device/permissions';
import { simulation } from '../simulator';
import type * as phone from './messaging';
import { recordCall } from './recorder';

const record =
  (call: string) =>
  (...args: unknown[]) =>
    recordCall('messaging', call, ...args);

export const logCustomEvent: typeof phone.logCustomEvent = record('logCustomEvent');
export const setMessagingUser: typeof phone.setMessagingUser = record('setUser');
export const logContentCardImpression: typeof phone.logContentCardImpression =
  record('logContentCardImpression');
export const clickContentCard: typeof phone.clickContentCard = record('clickContentCard');

export const subscribeToInAppMessages: typeof phone.subscribeToInAppMessages =
  record('subscribeToInAppMessages');

export const requestPushPermission: typeof phone.requestPushPermission = () => {
  recordCall('messaging', 'requestPushPermission');
  void requestPermission('notifications');
};

export const getInitialPushLink: typeof phone.getInitialPushLink = async () =>
  simulation.getState().initialPushLink;

export const followContentCards: typeof phone.followContentCards = (listener) => {
  const { contentCards = [] } = simulation.getState();
  listener(contentCards);
  return simulation.subscribe((now, before) => {
    if (now.contentCards !== before.contentCards) listener(now.contentCards ?? []);
  });
};
