import { simulation } from '../simulator';
import type * as phone from './notifications';
import { checkPermission } from './permissions';

let open: Notification[] = [];

export const showNotificationsWhileOpen: typeof phone.showNotificationsWhileOpen = () => undefined;

export const createChannel: typeof phone.createChannel = async () => undefined;

export const showNotification: typeof phone.showNotification = async (notification) => {
  if ((await checkPermission('notifications')) !== 'granted') return;
  simulation.setState(({ notifications }) => ({ notifications: [...notifications, notification] }));
  // The permission may be a simulated one.
  if ('Notification' in window && Notification.permission === 'granted')
    open.push(new Notification(notification.title, { body: notification.body }));
};

export const cancelAllNotifications: typeof phone.cancelAllNotifications = async () => {
  open.forEach((each) => each.close());
  open = [];
  simulation.setState({ notifications: [] });
};
