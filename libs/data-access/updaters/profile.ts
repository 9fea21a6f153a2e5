import type { ApolloCache } from '@apollo/client';

import type { UpdateUserProfileMutation, UserProfileQuery } from '../generated/graphql';
import { GET_USER_PROFILE } from '../operations/profiles';

const unshared = {
  showBio: false,
  showHomeRegion: false,
  showPaddleTypes: false,
  showWaters: false,
  showActivity: false,
};

/** Shows a changed profile at once; one that was never asked for shares nothing yet. */
export const showUpdatedProfile =
  (appUserId: number) =>
  (cache: ApolloCache, { data }: { data?: UpdateUserProfileMutation | null }) => {
    const changed = data?.updateUserProfile;
    if (!changed) return;
    const query = { query: GET_USER_PROFILE, variables: { id: appUserId } };
    const userProfile = {
      __typename: 'UserProfile',
      appUserId,
      ...unshared,
      ...cache.readQuery(query)?.userProfile,
      ...changed,
    } as UserProfileQuery['userProfile'];
    cache.writeQuery({ ...query, data: { userProfile } });
  };
