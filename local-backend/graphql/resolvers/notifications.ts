import type { Resolvers } from '../../generated/resolvers';
import { newestFirst } from '../data/dates';
import { notifications as all } from '../data/notifications';
import { page } from '../data/pages';
import { users } from '../data/users';

export const notifications: Resolvers = {
  Query: {
    notifications: (_, range, { me }) => page(newestFirst(all.of(me())), range),
    unreadNotificationCount: (_, __, { me }) => all.of(me()).filter(({ isRead }) => !isRead).length,
    notificationPreferences: (_, __, { me }) => me().notificationPreferences ?? null,
  },
  Notification: {
    actor: (notification) => users.find(notification.actorUuid),
  },
  Mutation: {
    markNotificationRead: (_, { uuid }, { me }) => all.change(me(), uuid, { isRead: true }),
    markAllNotificationsRead(_, __, { me }) {
      for (const { uuid } of all.of(me())) all.change(me(), uuid, { isRead: true });
      return true;
    },
    updateNotificationPreferences(_, { input }, { me }) {
      const changes = Object.entries(input).flatMap(([name, isOn]) => (isOn == null ? [] : [[name, isOn]]));
      users.change(me(), me().uuid, {
        notificationPreferences: { ...me().notificationPreferences, ...Object.fromEntries(changes) },
      });
      return true;
    },
  },
};
