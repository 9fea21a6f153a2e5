// @vitest-environment node
import { samplePassword, sampleUser, users } from '../data/users';
import { resetStore } from '../store';
import { send } from '../testing';

beforeEach(resetStore);

/**
 * Belongs to the sample user; the cases below also send it in capitals, because an address counts
 * as taken whatever its case.
 */
const email = 'paddler@tandrel.example';

// The app recognises each case by these words.
test.each([
  ['mutation { login(email: "nobody@x.example", password: "x") }', "Email address doesn't exist"],
  [`mutation { login(email: "${email}", password: "wrong") }`, 'Incorrect email/password'],
  [`mutation { createNewUser(email: "${email.toUpperCase()}", password: "x") }`, 'email already exists'],
  ['{ appUser { id } }', 'User is not logged in or token is invalid'],
])('%s is refused', async (query, message) => {
  // The words need only occur in the first error, so text around them does not fail the case.
  expect((await send(query)).errors?.[0]?.message).toContain(message);
});

// The token has three parts parted by dots, and its middle one is readable JSON in base64url.
test('a session token names its user and cannot be altered', async () => {
  const { data } = await send(`mutation { login(email: "${email}", password: "${samplePassword}") }`);
  const [head, body, signature] = data.login.split('.');
  const content = JSON.parse(Buffer.from(body, 'base64url').toString());
  expect(content).toMatchObject({ email, uuid: sampleUser().uuid, id: '1', userName: 'paddler' });

  // Another user's uuid goes into the content, while the head and the signature stay those of the
  // first token.
  const other = Buffer.from(JSON.stringify({ ...content, uuid: users.all()[1]!.uuid })).toString('base64url');
  const me = '{ appUser { email } }';
  expect((await send(me, {}, data.login)).data.appUser.email).toBe(email);
  // The old signature does not fit the changed content, so the request counts as nobody's and
  // appUser fails.
  expect((await send(me, {}, [head, other, signature].join('.'))).errors).toHaveLength(1);
});

test('a profile change keeps what is left out, clears nulls, and touches only the own profile', async () => {
  const change = (id: number) =>
    send(
      `mutation ($id: Int!) { updateUserProfile(id: $id, bio: null, lastName: "Rivers") { firstName lastName bio } }`,
      { id },
      sampleUser(),
    );
  // The mutation leaves out firstName, so Robin stays; bio was sent as null, so it is emptied.
  expect((await change(1)).data.updateUserProfile).toEqual({
    firstName: 'Robin',
    lastName: 'Rivers',
    bio: null,
  });
  // Profile 2 is asked for, yet the answer is Robin's: the id has no say in whose profile changes.
  expect((await change(2)).data.updateUserProfile.firstName).toBe('Robin');
});
