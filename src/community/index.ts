export { ChallengeCard } from './challenges/ChallengeCard';
export { ChallengeDetailScreen } from './challenges/ChallengeDetailScreen';
export { CreateChallengeScreen } from './challenges/CreateChallengeScreen';
export { AllMyCommentsContainer } from './comments/AllMyCommentsContainer';
export {
  CommentContainer,
  CommentCountBadge,
  CommunityNotesIcon,
  NoCommentsYet,
} from './comments/CommentContainer';
export { CommentsContainer } from './comments/CommentsContainer';
export { CommunityFeedbackComment } from './comments/CommunityFeedbackComment';
export { ShowAllCommentsScreen } from './comments/ShowAllCommentsScreen';
export { useCommentCount, useComments } from './comments/useComments';
export { DiscussionPost } from './discussion/DiscussionPost';
export { EventAttendeesScreen } from './events/EventAttendeesScreen';
export { EventCard } from './events/eventCards';
export { EventDetailScreen } from './events/EventDetailScreen';
export { EventDrawer, eventDrawers } from './events/EventDrawer';
export { CreateEventScreen, EditEventScreen } from './events/eventFormScreens';
export { UpcomingEventsListScreen } from './events/UpcomingEventsListScreen';
export { CommunityFeedScreen } from './feed/CommunityFeedScreen';
export { CreatePlacePostScreen } from './feed/CreatePlacePostScreen';
export { GroupCard } from './groups/groupCards';
export { GroupDetailScreen } from './groups/GroupDetailScreen';
export { CreateGroupScreen, EditGroupScreen } from './groups/groupFormScreens';
export { GroupMembersScreen } from './groups/GroupMembersScreen';
export { GroupsListScreen } from './groups/GroupsListScreen';
export { calculateDistance, extractCoordinatesFromFeedItem, filterByDistance } from './model/feedDistances';
export { UserSearch } from './people/UserSearch';
export { WaterPaddlersScreen } from './people/WaterPaddlersScreen';
export { RoutePreviewScreen } from './trips/RoutePreviewScreen';
export { TripReportDetailScreen } from './trips/TripReportDetailScreen';
