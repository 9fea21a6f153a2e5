import {
  AndroidImportance,
  cancelAllScheduledNotificationsAsync,
  dismissAllNotificationsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';

/** Android users switch notifications on and off by channel. */
export interface Channel {
  id: string;
  name: string;
  lights?: boolean;
}

export interface ShownNotification {
  title: string;
  body: string;
  channelId?: string;
}

/** Without it the phone keeps quiet while the app is open. */
export const showNotificationsWhileOpen = () =>
  setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });

/** An existing channel is used again. */
export const createChannel = async ({ id, name, lights }: Channel) => {
  if (Platform.OS !== 'android') return;
  await setNotificationChannelAsync(id, {
    name,
    importance: AndroidImportance.HIGH,
    sound: 'default',
    enableLights: lights,
  });
};

/** With the default sound. Shows nothing without the permission. */
export const showNotification = async ({ title, body, channelId }: ShownNotification) => {
  await scheduleNotificationAsync({
    content: { title, body, sound: 'default' },
    trigger: channelId ? { channelId } : null,
  });
};

/** Takes back all of the app's notifications, shown or waiting. */
export const cancelAllNotifications = async () => {
  await Promise.all([dismissAllNotificationsAsync(), cancelAllScheduledNotificationsAsync()]);
};
