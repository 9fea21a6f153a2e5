import type { AppUser } from './UserContext';

/** What others will see is signed with a name. Blanks are none. */
export const hasFullName = (user?: Pick<AppUser, 'firstName' | 'lastName'>) =>
  !!user?.firstName?.trim() && !!user.lastName?.trim();
