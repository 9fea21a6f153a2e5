import Braze from '@braze/react-native-sdk';
import { settings } from '@libs/settings';
import { Platform } from 'react-native';

import { requestPermission } from '../device/permissions';

export interface MessagingUser {
  id: string;
  email: string;
  firstName: string;
}

/** A card that a campaign puts into one of the app's lists. */
export interface ContentCard {
  id: string;
  title?: string;
  cardDescription?: string;
  image?: string;
  /** The label of the card's link. */
  domain?: string;
  extras: Record<string, string>;
  /** A card of the control group is counted, never drawn. */
  isControl: boolean;
}

const { iosKey, androidKey, endpoint } = settings.services.messaging;
const key = Platform.OS === 'ios' ? iosKey : androidKey;

let started = false;

/** Starts the service before the first call. Does nothing in builds without a key. */
const withVendor = (call: (vendor: typeof Braze) => void) => {
  if (!key) return;
  if (!started) Braze.initialize(key, endpoint);
  started = true;
  call(Braze);
};

export const logCustomEvent = (name: string, properties?: object) =>
  withVendor((vendor) => vendor.logCustomEvent(name, properties as never));

export const setMessagingUser = ({ id, email, firstName }: MessagingUser) =>
  withVendor((vendor) => {
    vendor.changeUser(id);
    vendor.setEmail(email);
    vendor.setFirstName(firstName);
  });

/** Shows the system's question, without waiting: the notification permission tells the answer. */
export const requestPushPermission = () => {
  // On Android the service asks over the window that the app had at its start, which may be gone.
  if (!key || Platform.OS === 'android') return void requestPermission('notifications');
  withVendor((vendor) =>
    vendor.requestPushPermission({ alert: true, sound: true, badge: true, provisional: false }),
  );
};

/** From now on the service shows its campaigns' messages over the app. */
export const subscribeToInAppMessages = () =>
  withVendor((vendor) => void vendor.subscribeToInAppMessage(true, () => undefined));

/** The link of the push message that opened the app, if one did. */
export const getInitialPushLink = () =>
  new Promise<string | undefined>((resolve) => {
    if (!key) return resolve(undefined);
    withVendor((vendor) => vendor.getInitialPushPayload((payload) => resolve(payload?.url || undefined)));
  });

/** Calls back with the cards at hand and with each newer list. Returns the function that stops it. */
export const followContentCards = (listener: (cards: ContentCard[]) => void) => {
  let stop = () => {};
  withVendor((vendor) => {
    let following = true;
    const subscription = vendor.addListener('contentCardsUpdated', ({ cards }) => listener(cards));
    stop = () => {
      following = false;
      subscription.remove();
    };
    void vendor.getCachedContentCards().then((cards) => following && listener(cards));
    vendor.requestContentCardsRefresh();
  });
  return () => stop();
};

export const logContentCardImpression = (id: string) =>
  withVendor((vendor) => vendor.logContentCardImpression(id));

/** Counts the click and does what the campaign says, such as opening a link. */
export const clickContentCard = (id: string) =>
  withVendor((vendor) => {
    vendor.logContentCardClicked(id);
    vendor.processContentCardClickAction(id);
  });
