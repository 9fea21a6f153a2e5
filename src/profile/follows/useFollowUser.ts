import { useApolloClient, useQuery } from '@apollo/client/react';
import { useWrite } from '@libs/common/app/useWrite';
import { ampli } from '@libs/data-access/ampli';
import {
  FOLLOW_USER,
  GET_FOLLOW_STATUS,
  GET_FOLLOWING_COUNT,
  GET_FOLLOWING_LIST,
  UNFOLLOW_USER,
} from '@libs/data-access/operations/follows';
import { GET_PUBLIC_PROFILE } from '@libs/data-access/operations/profiles';

/** The list shows no more than these. */
export const followingPage = { limit: 100, offset: 0 };

/** Whether the user follows somebody, and the way to change that. */
export const useFollowUser = (targetUserUuid: string) => {
  const client = useApolloClient();
  const variables = { targetUserUuid };
  const { data, loading } = useQuery(GET_FOLLOW_STATUS, {
    variables,
    skip: !targetUserUuid,
    fetchPolicy: 'cache-and-network',
  });
  const isFollowing = !!data?.followStatus?.isFollowing;

  const { write, isBusy: isToggling } = useWrite();
  const toggle = async () => {
    if (isFollowing) await client.mutate({ mutation: UNFOLLOW_USER, variables });
    else await client.mutate({ mutation: FOLLOW_USER, variables });
    ampli.userFollowToggled({ action: isFollowing ? 'unfollow' : 'follow', profile_uuid: targetUserUuid });
    const fetchPolicy = 'network-only';
    // Until the new status is there, another press would send the same again.
    await Promise.allSettled([
      client.query({ query: GET_FOLLOW_STATUS, variables, fetchPolicy }),
      client.query({ query: GET_FOLLOWING_COUNT, fetchPolicy }),
      client.query({ query: GET_FOLLOWING_LIST, variables: followingPage, fetchPolicy }),
      client.query({ query: GET_PUBLIC_PROFILE, variables: { uuid: targetUserUuid }, fetchPolicy }),
    ]);
  };
  return {
    isFollowing,
    isMutual: !!data?.followStatus?.isMutual,
    isLoading: loading,
    isToggling,
    toggleFollow: () => write(toggle, `Could not ${isFollowing ? 'unfollow' : 'follow'}. Please try again.`),
  };
};
