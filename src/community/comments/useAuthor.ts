import { skipToken, useQuery } from '@apollo/client/react';
import { navigateToProfile } from '@libs/common/app/navigateToProfile';
import { formatShortName } from '@libs/common/format/texts';
import { GET_USER_PROFILE } from '@libs/data-access/operations/profiles';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';

import type { PlaceComment } from '@/community/model/comments';
import { numericId } from '@/community/model/values';

/** Whose profile is as it was in this run of the app. */
const current = new Set<number>();

/** Somebody's names and picture, by their number: at once as last known, and asked for once in each run of the app. */
export const useProfileOf = (userId: unknown) => {
  const id = numericId(userId);
  // It must not change while the answer is on its way.
  const isCurrent = useMemo(() => !!id && current.has(id), [id]);
  const { data, loading } = useQuery(
    GET_USER_PROFILE,
    id ? { variables: { id }, fetchPolicy: isCurrent ? 'cache-first' : 'cache-and-network' } : skipToken,
  );
  useEffect(() => {
    if (id && !loading) current.add(id);
  }, [id, loading]);
  return data?.userProfile;
};

/** Who wrote a comment: as the comment has it, until their profile has come. `source` is for analytics. */
export const useAuthor = ({ appUser }: PlaceComment, source: string) => {
  const navigation = useNavigation();
  const profile = useProfileOf(appUser?.id);
  const names = {
    firstName: profile?.firstName || appUser?.firstName,
    lastName: profile?.lastName || appUser?.lastName,
    userName: appUser?.userName || 'Anonymous',
  };
  const name = formatShortName(names);
  const avatarUrl = profile?.avatarUrl || undefined;
  const uuid = appUser?.uuid || String(appUser?.id ?? '');
  const openProfile = () =>
    navigateToProfile(navigation, { uuid, prefetchedName: name, prefetchedAvatarUrl: avatarUrl }, source);
  return {
    ...names,
    name,
    avatarUrl,
    /** The props of a `Card` that opens the profile. */
    link: { accessibilityLabel: `View ${name}'s profile`, disabled: !uuid, onPress: openProfile },
  };
};
