import { navigate } from '@libs/common/app/navigationRef';
import { ampli } from '@libs/data-access/ampli';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useUser } from '@/account/model/UserContext';
import { useCommunity } from '@/profile/stack/useCommunity';

import { PublicProfileScreenView } from './PublicProfileScreenView';
import { usePublicProfile } from './usePublicProfile';

interface Params {
  uuid?: string;
  prefetchedName?: string;
  prefetchedAvatarUrl?: string | null;
  /** From where it was opened, for analytics. */
  source?: string;
}

/** A user as others see them. Screens open it with `navigateToProfile`. */
export const PublicProfileScreenContainer = () => {
  const { params } = useRoute<RouteProp<{ PublicProfile?: Params }>>();
  const { uuid = '', prefetchedName, prefetchedAvatarUrl, source } = params ?? {};
  const { appUser } = useUser();
  useEffect(() => {
    if (uuid) ampli.publicProfileViewed({ profile_uuid: uuid, ...(source && { nav_source: source }) });
  }, [uuid, source]);

  return (
    <PublicProfileScreenView
      {...usePublicProfile(uuid)}
      prefetchedName={prefetchedName}
      prefetchedAvatarUrl={prefetchedAvatarUrl}
      isOwnProfile={!!uuid && appUser?.uuid === uuid}
      onAvatarPress={(imageUri) => navigate('FullScreenImage', { imageUri })}
      onOpenInCommunity={useCommunity()}
    />
  );
};
