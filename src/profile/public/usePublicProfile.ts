import { useQuery } from '@apollo/client/react';
import type { PublicProfileQuery } from '@libs/data-access/generated/graphql';
import { GET_PUBLIC_PROFILE } from '@libs/data-access/operations/profiles';
import { useIsOnline } from '@libs/platform/network/useIsOnline';

import type { RecentActivityItem } from '@/profile/data/recentActivity';
import { presentTypes } from '@/profile/data/useProfileData';

const toProfile = (answer: NonNullable<PublicProfileQuery['publicProfile']>) => ({
  ...answer,
  paddleTypes: presentTypes(answer.paddleTypes),
  recentActivity: (answer.recentActivity ?? []).map(
    ({ type, activityId, title, subtitle, date }): RecentActivityItem => ({
      type: type as RecentActivityItem['type'],
      id: String(activityId),
      title: title ?? '',
      subtitle: subtitle ?? '',
      date: date ?? '',
    }),
  ),
});

/** A count is null when its owner hides it. */
export type PublicUserProfile = ReturnType<typeof toProfile>;

export const usePublicProfile = (uuid: string) => {
  const { data, ...query } = useQuery(GET_PUBLIC_PROFILE, {
    variables: { uuid },
    skip: !uuid,
    fetchPolicy: 'cache-and-network',
  });
  const profile = data?.publicProfile ? toProfile(data.publicProfile) : null;
  const isOnline = useIsOnline();
  // Without a signal the request waits for one: what is known is shown meanwhile.
  return { profile, isLoading: query.loading && (isOnline || !profile), query };
};
