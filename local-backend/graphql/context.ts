import { type User, userOf } from './data/users';

export interface Context {
  /** The caller, if signed in. */
  user?: User;
  /** The caller; a stranger gets an error. */
  me: () => User;
}

/** The app sends its session token as the whole `authorization` header. */
export const contextFor = (token?: string | null): Context => {
  const user = userOf(token);
  return {
    user,
    me() {
      if (user) return user;
      throw new Error('User is not logged in or token is invalid');
    },
  };
};
