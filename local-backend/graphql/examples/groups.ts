import { challenges, participationIn } from '../data/challenges';
import { attendees, events } from '../data/events';
import { paddleGroups } from '../data/paddleGroups';
import { sampleUser, users } from '../data/users';

const { uuid } = paddleGroups.of(sampleUser())[0]!;
const group = { groupUuid: uuid };
const event = events.of(sampleUser())[0]!;
const answered = { eventUuid: attendees.of(sampleUser())[0]!.eventUuid };
const running = { challengeUuid: challenges.all()[0]!.uuid };
const guest = { targetUserUuid: users.all()[9]!.uuid };
const message = { comment: 'Who is in?' };
const future = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

export const examples = {
  GET_PADDLE_GROUPS_FOR_WATER: { waterId: 1 },
  GET_PADDLE_GROUP: { uuid },
  DISCOVER_PADDLE_GROUPS: { search: 'club' },
  GET_PADDLE_GROUP_MEMBERS: group,
  GET_PADDLE_GROUP_FEED: group,
  GET_PADDLE_GROUP_EVENTS: group,
  CREATE_PADDLE_GROUP: { name: 'Early birds', region: 'MT', waterIds: [1, 2] },
  UPDATE_PADDLE_GROUP: { uuid, description: null },
  DELETE_PADDLE_GROUP: { uuid },
  JOIN_PADDLE_GROUP: { groupUuid: paddleGroups.all()[3]!.uuid },
  LEAVE_PADDLE_GROUP: group,
  ADD_WATER_TO_PADDLE_GROUP: { ...group, waterId: 5 },
  REMOVE_WATER_FROM_PADDLE_GROUP: { ...group, waterId: 1 },
  CREATE_GROUP_POST: { ...group, ...message },
  INVITE_TO_GROUP: { ...group, ...guest },
  GET_GROUP_LEADERBOARD: { ...group, metric: 'distance', timeframe: 'month' },
  GET_GROUP_CHALLENGES: group,
  GET_CHALLENGE: { uuid: running.challengeUuid },
  GET_CHALLENGE_LEADERBOARD: running,
  CREATE_CHALLENGE: {
    ...group,
    title: 'Ten days out',
    metric: 'active_days',
    goal: 10,
    unit: 'days',
    startDate: future(1),
    endDate: future(60),
  },
  JOIN_CHALLENGE: {
    challengeUuid: challenges.all().find((one) => !participationIn(one.uuid, sampleUser()))!.uuid,
  },
  LEAVE_CHALLENGE: running,
  DELETE_CHALLENGE: { challengeUuid: challenges.of(sampleUser())[0]!.uuid },
  GET_EVENTS_FOR_POI: { poiId: Number(events.all().find(({ poiId }) => poiId)!.poiId) },
  GET_EVENTS_FOR_WATER: { waterId: event.waterId },
  GET_EVENT: { uuid: event.uuid },
  DISCOVER_EVENTS: { latitude: 45.8, longitude: -111.5, radiusMiles: 100, eventType: 'paddle' },
  GET_EVENT_ATTENDEES: answered,
  GET_EVENT_FEED: answered,
  CREATE_EVENT: {
    title: 'Full moon float',
    startTime: future(9),
    latitude: 45.8,
    longitude: -111.5,
    waterId: 1,
  },
  UPDATE_EVENT: { uuid: event.uuid, waterId: null, latitude: 45.7, longitude: -111.1, locationName: 'Town' },
  DELETE_EVENT: { uuid: event.uuid },
  RSVP_EVENT: { ...answered, status: 'interested' },
  CANCEL_RSVP: answered,
  CREATE_EVENT_COMMENT: { ...answered, ...message },
  INVITE_TO_EVENT: { ...answered, ...guest },
};
