import { tokenClaims } from '@libs/platform/services/tokenClaims';

const fields = [
  'userName',
  'email',
  'createdOn',
  'updatedOn',
  'id',
  'roleId',
  'affiliateId',
  'uuid',
] as const;

type TokenUser = Partial<Record<(typeof fields)[number], string>>;

/** What a session token says about its user, long before the server has sent the whole record. */
export const getUserFromToken = (token: string): TokenUser | null => {
  if (!token) return null;
  try {
    const claims = tokenClaims(token);
    return Object.fromEntries(fields.map((field) => [field, claims[field]]));
  } catch (error) {
    console.debug('error getting user from token: ', error);
    return null;
  }
};
