import { graphql } from '../generated';

export const GET_NOTIFICATIONS = graphql(`
  query GetNotifications($limit: Int!, $offset: Int!) {
    notifications(limit: $limit, offset: $offset) {
      items {
        uuid
        type
        title
        body
        deepLink
        imageUrl
        metadata
        isRead
        createdOn
        actor {
          id
          uuid
          userName
        }
      }
      totalCount
      hasMore
    }
  }
`);

export const GET_UNREAD_NOTIFICATION_COUNT = graphql(`
  query UnreadNotificationCount {
    unreadNotificationCount
  }
`);

export const MARK_NOTIFICATION_READ = graphql(`
  mutation MarkNotificationRead($uuid: ID!) {
    markNotificationRead(uuid: $uuid) {
      uuid
      isRead
    }
  }
`);

export const MARK_ALL_NOTIFICATIONS_READ = graphql(`
  mutation MarkAllNotificationsRead {
    markAllNotificationsRead
  }
`);

export const GET_NOTIFICATION_PREFERENCES = graphql(`
  query NotificationPreferences {
    notificationPreferences
  }
`);

export const UPDATE_NOTIFICATION_PREFERENCES = graphql(`
  mutation UpdateNotificationPreferences($input: NotificationPreferencesInput!) {
    updateNotificationPreferences(input: $input)
  }
`);
