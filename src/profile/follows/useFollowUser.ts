import { useApolloClient, useQuery } from '@apollo/client/react';
import { useAction } from '@libs/common/app/useAction';
import { ampli } from '@libs/data-access/ampli';
import {
  FOLLOW_USER,
  GET_FOLLOW_STATUS,
  GET_FOLLOWING_COUNT,
  GET_FOLLOWING_LIST,
  UNFOLLOW_USER,
} from '@libs/data-access/operations/follows';
import { GET_PUBLIC_PROFILE } from '@libs/data-access/operations/profiles';
import { isOnline } from '@libs/platform/network/connectivity';
import { OFFLINE_TEXT } from '@libs/platform/network/failIfOffline';
import { useTell } from '@libs/ui/toasts/useTell';

/** The list shows no more than these. */
export const followingPage = { limit: 100, offset: 0 };

/** Whether the user follows somebody, and the way to change that. */
export const useFollowUser = (targetUserUuid: string) => {
  const client = useApolloClient();
  const { problem } = useTell();
  const variables = { targetUserUuid };
  const { data, loading } = useQuery(GET_FOLLOW_STATUS, {
    variables,
    skip: !targetUserUuid,
    fetchPolicy: 'cache-and-network',
  });
  const isFollowing = !!data?.followStatus?.isFollowing;

  const [toggleFollow, isToggling] = useAction(async () => {
    if (!isOnline()) {
      problem(OFFLINE_TEXT);
      return;
    }
    try {
      if (isFollowing) await client.mutate({ mutation: UNFOLLOW_USER, variables });
      else await client.mutate({ mutation: FOLLOW_USER, variables });
    } catch (error) {
      console.error('[useFollowUser] Error toggling follow:', error);
      problem(`Could not ${isFollowing ? 'unfollow' : 'follow'}. Please try again.`);
      return;
    }
    ampli.userFollowToggled({ action: isFollowing ? 'unfollow' : 'follow', profile_uuid: targetUserUuid });
    const fetchPolicy = 'network-only';
    // Until the new status is there, another press would send the same again.
    await Promise.allSettled([
      client.query({ query: GET_FOLLOW_STATUS, variables, fetchPolicy }),
      client.query({ query: GET_FOLLOWING_COUNT, fetchPolicy }),
      client.query({ query: GET_FOLLOWING_LIST, variables: followingPage, fetchPolicy }),
      client.query({ query: GET_PUBLIC_PROFILE, variables: { uuid: targetUserUuid }, fetchPolicy }),
    ]);
  });
  return {
    isFollowing,
    isMutual: !!data?.followStatus?.isMutual,
    isLoading: loading,
    isToggling,
    toggleFollow,
  };
};
