/*
 * Signs people in and lets them change or delete their own account. Each way in finds or makes a
 * user, then passes through signIn, which settles open invitations before it hands out a token.
 * Later requests are tied to their user by me() from the context, and changes are aimed at
 * me().uuid rather than at an id from the arguments.
 */
import type { Resolvers } from '../../generated/resolvers';
import { acceptInvitations } from '../data/shops';
import { hasPassword, newUser, tokenFor, type User, userByEmail, users } from '../data/users';

/**
 * Shared by login and the password reset, because the app goes by the wording.
 */
const noSuchEmail = "Email address doesn't exist";

/** A local stand-in for the identity provider's page hands out its user name as the access token. */
const providerUser = (accessToken: string) => {
  const email = `${accessToken}@accounts.example`;
  // Looked up before the account is made, or isNewUser would be false even on a first visit. The
  // same access token gives the same address, so the second visit finds the account of the first.
  const known = userByEmail(email);
  return { user: known ?? users.put(newUser(email)), isNewUser: !known };
};

const signIn = (user: User) => {
  acceptInvitations(user);
  return tokenFor(user);
};

export const account: Resolvers = {
  Query: {
    appUser: (_, __, { me }) => ({ ...me(), token: tokenFor(me()), intercomHash: '' }),
    affiliate: (_, { id }) => ({ id: id ?? 1, name: 'Local affiliate' }),
  },
  Mutation: {
    login(_, { email, password }) {
      const user = userByEmail(email);
      if (!user) throw new Error(noSuchEmail);
      if (!hasPassword(user, password)) throw new Error('Incorrect email/password');
      return signIn(user);
    },
    createNewUser(_, { email, password, firstName, lastName }) {
      if (userByEmail(email)) throw new Error('email already exists');
      return signIn(users.put(newUser(email.trim(), password, { firstName, lastName })));
    },
    cognitoAuth: (_, { accessToken }) => signIn(providerUser(accessToken).user),
    cognitoAuthV2(_, { accessToken }) {
      const { user, isNewUser } = providerUser(accessToken);
      return { token: signIn(user), isNewUser };
    },
    resetPasswordEmail(_, { email }) {
      if (!userByEmail(email)) throw new Error(noSuchEmail);
      return true;
    },
    updateUser(_, values, { me }) {
      const wanted = values.userName?.toLowerCase();
      // The user's own record is skipped, so a name may be kept or change its case. Without a
      // userName, wanted is undefined and matches nobody.
      if (users.all().some(({ uuid, userName }) => uuid !== me().uuid && userName.toLowerCase() === wanted))
        throw new Error('This username is taken. Please choose another one.');
      users.change(me(), me().uuid, values as Partial<User>);
      return true;
    },
    // The app sends the account's id or the profile's, whichever it has: only the token tells whose it is.
    updateUserProfile(_, { id: _id, updatedBy: __, ...values }, { me }) {
      return users.change(me(), me().uuid, values);
    },
    saveNpsScore: () => true,
    updateKochavaFields: (_, __, { me }) => me(),
    // The id serves as a check here: one that is not the user's own is refused, and the record is
    // removed by the uuid from the token.
    deleteAppUser(_, { id }, { me }) {
      if (id !== me().id) throw new Error('user not found');
      users.remove(me(), me().uuid);
      return true;
    },
  },
};
