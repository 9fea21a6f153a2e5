import { useMutation, useQuery } from '@apollo/client/react';
import type { UpdateUserProfileMutationVariables } from '@libs/data-access/generated/graphql';
import { UPDATE_USER_PROFILE } from '@libs/data-access/operations/account';
import { GET_USER_PROFILE } from '@libs/data-access/operations/profiles';
import { showUpdatedProfile } from '@libs/data-access/updaters/profile';

import { useUser } from '@/account/model/UserContext';

export const presentTypes = (types?: readonly (string | null)[] | null) =>
  (types ?? []).filter((type): type is string => !!type);

/** What the server holds of the signed-in user's profile. */
export const useProfileRecord = () => {
  const id = Number(useUser().appUser?.id ?? 0);
  const { data, loading, error, refetch } = useQuery(GET_USER_PROFILE, {
    variables: { id },
    skip: !id,
    fetchPolicy: 'cache-and-network',
  });
  const retry = () => void refetch();
  /** For a `LoadNotice`; missing once the record is known. */
  const pending = data ? undefined : { what: 'the details of your profile', loading, error, retry };
  return { id, record: data?.userProfile, pending, refetch };
};

/** The user's own profile. Until its record is there, it has what the account knows. */
export const useProfileData = () => {
  const { appUser, showChange } = useUser();
  const { id, record, pending, refetch } = useProfileRecord();
  const [update] = useMutation(UPDATE_USER_PROFILE, { update: showUpdatedProfile(id) });
  const profile = {
    id,
    profileId: record?.id ? Number(record.id) : null,
    uuid: appUser?.uuid ?? '',
    userName: appUser?.userName ?? null,
    firstName: record?.firstName ?? appUser?.firstName ?? null,
    lastName: record?.lastName ?? appUser?.lastName ?? null,
    email: appUser?.email ?? '',
    bio: record?.bio ?? '',
    homeRegion: record?.homeRegion ?? '',
    paddleTypes: presentTypes(record?.paddleTypes),
    avatarUrl: record?.avatarUrl ?? null,
    contactInfo: record?.contactInfo ?? '',
  };
  /** Completes once the server has the fields, and every screen shows them. */
  const updateProfile = async (fields: Partial<UpdateUserProfileMutationVariables>) => {
    await update({ variables: { id, ...fields } });
  };
  return { profile, pending, updateProfile, showChange, refetchProfile: refetch };
};

export type ProfileData = ReturnType<typeof useProfileData>['profile'];
