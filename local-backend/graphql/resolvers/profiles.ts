import type { Resolvers } from '../../generated/resolvers';
import { comments } from '../data/comments';
import { newestFirst } from '../data/dates';
import { followedBy, followOf } from '../data/follows';
import { asSeenBy } from '../data/people';
import { placeById } from '../data/places';
import { routes } from '../data/routes';
import { type User, users } from '../data/users';
import { waterById } from '../data/waters';

/** Theirs and the account's numbers differ, as records of two tables. */
const profileId = ({ id }: User) => String(70_000 + Number(id));

const hasPicture = ({ image }: { image?: string | null }) => !!image && image !== 'PLACEHOLDER';

const recentActivity = (user: User) => {
  const notes = comments
    .of(user)
    .filter(({ waterId, poiId }) => waterId || poiId)
    .map(({ id, comment, createdOn, waterId, poiId }) => ({
      type: 'comment',
      id,
      title: waterById(waterId)?.name ?? placeById(poiId)?.name,
      subtitle: comment,
      createdOn,
    }));
  const lines = routes.of(user).map(({ id, title, distance, createdOn }) => ({
    type: 'route',
    id,
    title,
    subtitle: distance ? `${distance} miles` : null,
    createdOn,
  }));
  return newestFirst([...notes, ...lines])
    .slice(0, 10)
    .map(({ createdOn, ...entry }) => ({ ...entry, date: createdOn }));
};

export const profiles: Resolvers = {
  Query: {
    userProfile(_, { id }, { me }) {
      const user = users.all().find((each) => each.id === String(id));
      return user && asSeenBy(me(), user);
    },
    publicProfile(_, { uuid }, { me }) {
      const user = users.find(uuid);
      if (!user) return null;
      const { showWaters, showActivity } = user;
      const mine = comments.of(user);
      const isFollowing = !!followOf(me(), uuid);
      return {
        ...asSeenBy(me(), user),
        watersCount: showWaters ? user.favoritebodiesofwater.length : null,
        routesCount: showActivity ? routes.of(user).length : null,
        commentsCount: showActivity ? mine.length : null,
        photosCount: showActivity ? mine.filter(hasPicture).length : null,
        recentActivity: showActivity ? recentActivity(user) : [],
        isFollowing,
        isMutual: isFollowing && !!followOf(user, me().uuid),
        followingCount: followedBy(user).length,
      };
    },
  },
  UserProfile: {
    id: (user) => profileId(user as User),
    appUserId: (user) => (user as User).id,
    showBio: (user) => !!(user as User).showBio,
    showHomeRegion: (user) => !!(user as User).showHomeRegion,
    showPaddleTypes: (user) => !!(user as User).showPaddleTypes,
    showWaters: (user) => !!(user as User).showWaters,
    showActivity: (user) => !!(user as User).showActivity,
  },
  Mutation: {
    updateProfileVisibility: (_, flags, { me }) => users.change(me(), me().uuid, flags as Partial<User>),
    // Every account has one from the start.
    createUserProfile(_, { appUserId }, { me }) {
      if (String(appUserId) !== me().id) throw new Error('user not found');
      return me();
    },
    updateContactInfo: (_, { contactInfo }, { me }) => users.change(me(), me().uuid, { contactInfo }),
  },
};
