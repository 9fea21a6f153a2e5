import { settings } from '@libs/settings';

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

/** The campaign that runs until `tandrel.showContentCards` brings others. */
const sampleCard: phone.ContentCard = {
  id: 'ideal-ranges',
  title: 'Know when it runs',
  cardDescription: 'Give a gauge your ideal range, and its reading turns green when the river is right.',
  image: `${settings.backend}/pictures/canoe-good-day.png`,
  extras: { feed_type: 'my_waters_list' },
  isControl: false,
};

export const followContentCards: typeof phone.followContentCards = (listener) => {
  const { contentCards = [sampleCard] } = simulation.getState();
  listener(contentCards);
  return simulation.subscribe((now, before) => {
    if (now.contentCards !== before.contentCards) listener(now.contentCards ?? []);
  });
};
