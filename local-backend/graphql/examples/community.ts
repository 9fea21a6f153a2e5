import { comments } from '../data/comments';
import { journalEntries } from '../data/journal';
import { sampleUser, users } from '../data/users';

const { uuid } = comments.of(sampleUser())[0]!;
const image = 'https://media.example/1';
const trip = { journalEntryUuid: journalEntries.all().find(({ isPublic }) => isPublic)!.uuid };
const person = { targetUserUuid: users.all()[8]!.uuid };
const like = { targetType: 'comment', targetUuid: uuid };
const page = { limit: 20, offset: 0 };

export const examples = {
  FETCH_COMMENTS: { waterId: 1 },
  CREATE_COMMENT: { uuid: 'new', comment: 'Clear water', waterId: 1, image },
  UPDATE_COMMENT: { uuid, image },
  DELETE_COMMENT: { deleteCommentId: uuid },
  GENERATE_COMMENT_SIGNED_UPLOAD_URL: { imageType: 'image/jpeg' },
  GET_COMMUNITY_FEED: { ...page, lat: 45.8, lng: -111.5, radiusMiles: 50 },
  ADD_REACTION: like,
  REMOVE_REACTION: like,
  GET_TRIP_REPORT_COMMENTS: trip,
  CREATE_TRIP_REPORT_COMMENT: { ...trip, comment: 'Well done' },
  FOLLOW_USER: person,
  UNFOLLOW_USER: person,
  GET_FOLLOW_STATUS: person,
  GET_FOLLOWING_ACTIVITY: page,
  SEARCH_USERS: { query: 'ma' },
  GET_WATER_PADDLERS: { waterId: 1 },
  GET_WATER_PADDLER_DETAILS: { waterId: 1 },
  GET_WATER_FOLLOWER_COUNT: { waterId: 1 },
  GET_WATER_COMMUNITY_STATS: { waterId: 1 },
  GET_USER_PROFILE: { id: 2 },
  GET_PUBLIC_PROFILE: { uuid: users.all()[1]!.uuid },
  UPDATE_PROFILE_VISIBILITY: { showWaters: true },
  CREATE_USER_PROFILE: { appUserId: 1 },
  UPDATE_CONTACT_INFO: { contactInfo: 'At the ramp, most mornings' },
};
