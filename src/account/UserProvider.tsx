import { useApolloClient, useMutation } from '@apollo/client/react';
import { UPDATE_FAVORITE_WATER } from '@libs/data-access/operations/waters';
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { useStore } from 'zustand';

import { Session } from './model/Session';
import { UserContext } from './model/UserContext';

/** Lets the app know who uses it. */
export const UserProvider = ({ children }: PropsWithChildren) => {
  const client = useApolloClient();
  const [session] = useState(() => new Session(client));
  useEffect(() => session.start(), [session]);

  const { appUser, isAuthChecked, isLoggedIn, sessionCount } = useStore(session.state);
  const [updateFavoriteWater, { loading: updateFavoriteWaterLoading }] = useMutation(UPDATE_FAVORITE_WATER);

  const value = useMemo(
    () => ({
      appUser,
      deleteAccount: session.deleteAccount,
      favoriteBodiesOfWater: appUser?.favoritebodiesofwater ?? [],
      isAuthChecked,
      isLoggedIn,
      login: session.login,
      logout: session.logout,
      refetchAppUser: session.refetchAppUser,
      sessionCount,
      showChange: session.showChange,
      updateFavoriteWater,
      updateFavoriteWaterLoading,
    }),
    [
      appUser,
      isAuthChecked,
      isLoggedIn,
      session,
      sessionCount,
      updateFavoriteWater,
      updateFavoriteWaterLoading,
    ],
  );
  return <UserContext value={value}>{children}</UserContext>;
};
