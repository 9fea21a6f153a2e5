import { navigate } from '@libs/common/app/navigationRef';
import { useCommunity } from '@libs/common/app/useCommunity';
import { ampli } from '@libs/data-access/ampli';
import { useParams } from '@libs/ui/navigation/routes';
import { useEffect } from 'react';

import { useUser } from '@/account/model/UserContext';

import { PublicProfileScreenView } from './PublicProfileScreenView';
import { usePublicProfile } from './usePublicProfile';

/** A user as others see them. Screens open it with `navigateToProfile`. */
export const PublicProfileScreenContainer = () => {
  const { uuid = '', prefetchedName, prefetchedAvatarUrl, source } = useParams<'PublicProfile'>() ?? {};
  const { appUser } = useUser();
  useEffect(() => {
    if (uuid) ampli.publicProfileViewed({ profile_uuid: uuid, ...(source && { nav_source: source }) });
  }, [uuid, source]);

  return (
    <PublicProfileScreenView
      {...usePublicProfile(uuid)}
      prefetchedName={prefetchedName ?? undefined}
      prefetchedAvatarUrl={prefetchedAvatarUrl}
      isOwnProfile={!!uuid && appUser?.uuid === uuid}
      onAvatarPress={(imageUri) => navigate('FullScreenImage', { imageUri })}
      onOpenInCommunity={useCommunity()}
    />
  );
};
