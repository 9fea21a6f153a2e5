import { type User, userOf } from './data/users';

export interface Context {
  /** Where the caller reached the backend: pictures stand under it. */
  origin: string;
  /** The caller, if signed in. */
  user?: User;
  /** The caller; a stranger gets an error. */
  me: () => User;
}

/** The app sends its session token as the whole `authorization` header. */
export const contextFor = (token: string | null, origin: string): Context => {
  const user = userOf(token);
  return {
    origin,
    user,
    me() {
      if (user) return user;
      throw new Error('User is not logged in or token is invalid');
    },
  };
};
