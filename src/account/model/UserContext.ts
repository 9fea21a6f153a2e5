import type {
  AppUserQuery,
  DeleteAppUserMutationVariables,
  UpdateFavoriteWaterMutationVariables,
} from '@libs/data-access/generated/graphql';
import { createContext, useContext } from 'react';

/** As the server sends it, with a fresh token for the session. */
export type AppUserRecord = NonNullable<AppUserQuery['appUser']>;
export type AppUser = Omit<AppUserRecord, 'token'>;

interface UserContextValue {
  /** Who is signed in. */
  appUser?: AppUser;
  deleteAccount: (options: { variables: DeleteAppUserMutationVariables }) => Promise<unknown>;
  /** Ids of the bookmarked waters. */
  favoriteBodiesOfWater: string[];
  /** False until it is known whether somebody is signed in. */
  isAuthChecked: boolean;
  /** True from the moment there is a token, also while its user isn't known yet. */
  isLoggedIn: boolean;
  login: (token: string) => Promise<void>;
  logout: () => Promise<void>;
  /** Completes with the server's answer, and fails without one. */
  refetchAppUser: () => Promise<AppUser | undefined>;
  /** How often the app has started since this user signed in; that run counts as the first. */
  sessionCount: number;
  /** Puts what the server has just taken into `appUser`. */
  showChange: (changed: (appUser: AppUser) => Partial<AppUser>) => void;
  /** Turns a bookmark over. */
  updateFavoriteWater: (options: { variables: UpdateFavoriteWaterMutationVariables }) => Promise<unknown>;
  updateFavoriteWaterLoading: boolean;
}

const nothing = async () => undefined;

export const UserContext = createContext<UserContextValue>({
  deleteAccount: nothing,
  favoriteBodiesOfWater: [],
  isAuthChecked: false,
  isLoggedIn: false,
  login: nothing,
  logout: nothing,
  refetchAppUser: nothing,
  sessionCount: -1,
  showChange: () => undefined,
  updateFavoriteWater: nothing,
  updateFavoriteWaterLoading: false,
});

export const useUser = () => useContext(UserContext);
