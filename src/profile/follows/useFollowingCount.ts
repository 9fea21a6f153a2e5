import { useQuery } from '@apollo/client/react';
import { GET_FOLLOWING_COUNT } from '@libs/data-access/operations/follows';

export const useFollowingCount = () => {
  const { data, loading } = useQuery(GET_FOLLOWING_COUNT, { fetchPolicy: 'cache-and-network' });
  return { count: data?.followingCount ?? undefined, isLoading: loading };
};
