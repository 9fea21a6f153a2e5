// @vitest-environment node
import { challenges } from '../data/challenges';
import { comments } from '../data/comments';
import { events } from '../data/events';
import { journalEntries } from '../data/journal';
import { notifications } from '../data/notifications';
import { paddleGroups } from '../data/paddleGroups';
import { sampleUser, users } from '../data/users';
import { resetStore } from '../store';
import { ask } from '../testing';

beforeEach(resetStore);

/**
 * Functions rather than constants, so that the user is read after the store was reset for the
 * test.
 */
const friend = () => users.all()[1]!;
/**
 * Stands outside the first group and has not joined the challenge used below.
 */
const stranger = () => users.all()[9]!;

test('only its author changes or deletes a comment', async () => {
  const { uuid } = comments.of(sampleUser())[0]!;
  // Answers with a boolean instead of an error, so a refused deletion has to be told by false.
  const remove = (user = sampleUser()) =>
    ask('mutation ($uuid: ID!) { deleteComment(uuid: $uuid) }', { uuid }, user);
  const change = 'mutation ($uuid: ID!) { updateComment(uuid: $uuid, comment: "Gone") { uuid } }';
  // Runs while the comment still exists, so the error comes from who is asking and not from a
  // missing record.
  await expect(ask(change, { uuid }, friend())).rejects.toThrow('comment not found');
  // The two deletions run in this order. The friend's attempt gives false and must leave the
  // comment in place, or the author's own would not give true.
  expect([await remove(friend()), await remove()]).toEqual([false, true]);
});

test('others see of a profile what its flags allow, and never its contact', async () => {
  const profile =
    'query ($id: Int!) { userProfile(id: $id) { firstName bio homeRegion paddleTypes contactInfo } }';
  const counts = 'query ($uuid: String!) { publicProfile(uuid: $uuid) { watersCount routesCount bio } }';
  // Asks both views as the friend, because the flags have to hold in userProfile as well as in
  // publicProfile.
  const seen = async () => [
    await ask(profile, { id: 1 }, friend()),
    await ask(counts, { uuid: sampleUser().uuid }, friend()),
  ];
  // No user is passed to ask here, so it acts as the sample user, whose contact is now filled in.
  // The null seen by the friend below is therefore hidden data, not an empty field.
  await ask('mutation { updateContactInfo(contactInfo: "555-0100") { id } }');
  const bio = 'Mostly flat water, sometimes not.';
  const names = { firstName: 'Robin', paddleTypes: null, contactInfo: null };
  expect(await seen()).toEqual([
    { ...names, bio, homeRegion: 'MT' },
    { watersCount: null, routesCount: null, bio },
  ]);
  // Turns one flag off and another on, so both directions are tested: bio goes to null and
  // watersCount from null to 25, while routesCount stays hidden.
  await ask('mutation { updateProfileVisibility(showBio: false, showWaters: true) { showBio } }');
  expect(await seen()).toEqual([
    { ...names, bio: null, homeRegion: 'MT' },
    { watersCount: 25, routesCount: null, bio: null },
  ]);
  // The owner still sees the bio and the contact, whatever the flags say.
  expect(await ask(profile, { id: 1 })).toMatchObject({ bio, contactInfo: '555-0100' });
});

test('a trip that is shared before anybody looks at the feed begins without likes and comments', async () => {
  await ask('mutation { createJournalEntry(title: "Fresh", isPublic: true) { uuid } }');
  const { items } = (await ask(
    '{ communityFeed(limit: 50, offset: 0) { items { tripTitle reactionCount commentCount } } }',
  )) as { items: { tripTitle: string; reactionCount: number; commentCount: number }[] };
  const fresh = { tripTitle: 'Fresh', reactionCount: 0, commentCount: 0 };
  expect(items.find(({ tripTitle }) => tripTitle === 'Fresh')).toEqual(fresh);
  // Other entries do have likes, which shows that the zeros above belong to the fresh trip and not
  // to the whole feed.
  expect(items.some(({ reactionCount }) => reactionCount > 0)).toBe(true);
});

test('what people I follow did comes in pages, of which two share an entry', async () => {
  type Page = { items: { uuid: string; contentType: string }[]; hasMore: boolean };
  const items: Page['items'] = [];
  // Each offset is the number of entries received so far, here 0, 20 and 40, until a page says
  // that no more follow.
  for (let hasMore = true; hasMore;) {
    const query = `{ followingActivity(limit: 20, offset: ${items.length}) { items { uuid contentType } hasMore } }`;
    const next = (await ask(query)) as Page;
    items.push(...next.items);
    // The parentheses are needed, because a statement that starts with a brace would be read as a
    // block.
    ({ hasMore } = next);
  }
  expect(items).toHaveLength(45);
  // 45 entries with 44 different uuids mean that one came twice, so whoever joins the pages has to
  // expect a repeated uuid.
  expect(new Set(items.map(({ uuid }) => uuid)).size).toBe(44);
  expect(new Set(items.map(({ contentType }) => contentType)).size).toBe(4);
});

test('a group is changed by its admins, and has one as long as it has members', async () => {
  const { uuid } = paddleGroups.all()[0]!;
  // Empties the description and leaves the name out, so one call tests the right to change a
  // group, the clearing by null and the keeping of the rest.
  const clear = (user = sampleUser()) =>
    ask(
      'mutation ($uuid: ID!) { updatePaddleGroup(uuid: $uuid, description: null) { name description } }',
      { uuid },
      user,
    );
  await expect(clear(friend())).rejects.toThrow('Only an admin');
  expect(await clear()).toEqual({ name: 'Headwaters Paddle Club', description: null });

  // The sample user, its admin until now, leaves the group.
  await ask('mutation ($uuid: ID!) { leavePaddleGroup(groupUuid: $uuid) }', { uuid });
  await expect(clear()).rejects.toThrow('Only an admin');
  // The friend was refused above and succeeds now: the role passed on when the admin left.
  await clear(friend());
  const post = 'mutation ($uuid: ID!) { createGroupPost(groupUuid: $uuid, comment: "Hi") { comment } }';
  await expect(ask(post, { uuid }, stranger())).rejects.toThrow('Join the group first');
});

test('an event is moved by its creator only, and takes no more people than it has places for', async () => {
  // The whole event later serves as the variables of the mutation; GraphQL ignores those the
  // operation does not declare, so uuid alone counts.
  const mine = events.of(sampleUser())[0]!;
  const move = (user = sampleUser()) =>
    ask(
      `mutation ($uuid: ID!) {
        updateEvent(uuid: $uuid, waterId: null, latitude: 45, longitude: -111) { title coordinates water { id } }
      }`,
      mine,
      user,
    );
  await expect(move(friend())).rejects.toThrow('event not found');
  // The sent latitude of 45 and longitude of -111 come back with longitude first, and the null
  // waterId takes the water away.
  expect(await move()).toEqual({
    title: mine.title,
    coordinates: { type: 'Point', coordinates: [-111, 45] },
    water: null,
  });

  // Picked by its limit of 2 places, which the sample data has already filled.
  const full = events.all().find(({ maxAttendees }) => maxAttendees === 2)!;
  const answer = (status: string) =>
    ask(
      'mutation ($uuid: ID!, $status: String!) { rsvpEvent(eventUuid: $uuid, status: $status) { status } }',
      { ...full, status },
    );
  await expect(answer('going')).rejects.toThrow('This event is full');
  // Interest takes up no place, so a full event still accepts it.
  expect(await answer('interested')).toEqual({ status: 'interested' });
});

test('a challenge can be joined once, until it is over', async () => {
  const user = stranger();
  const join = (title: string) =>
    ask(
      'mutation ($uuid: ID!) { joinChallenge(challengeUuid: $uuid) { currentValue } }',
      challenges.all().find((challenge) => challenge.title === title),
      user,
    );
  // Joining answers with the progress at once, which is 0 for this user.
  expect(await join('Most waters')).toEqual({ currentValue: 0 });
  await expect(join('Most waters')).rejects.toThrow('You have already joined this challenge.');
  // The user never joined this one, so the refusal can come from its end date alone.
  await expect(join('First route of the season')).rejects.toThrow('This challenge is over.');
});

test('an invitation reaches whom it names', async () => {
  const { uuid } = paddleGroups.all()[0]!;
  await ask(
    'mutation ($uuid: ID!, $target: String!) { inviteToGroup(groupUuid: $uuid, targetUserUuid: $target) }',
    { uuid, target: friend().uuid },
  );
  // Asked as the friend with a limit of 1: the invitation must be the newest entry of the person
  // invited.
  expect(
    await ask('{ notifications(limit: 1, offset: 0) { items { type deepLink isRead } } }', {}, friend()),
  ).toEqual({
    items: [{ type: 'group_invite', deepLink: `tandrel://group/${uuid}`, isRead: false }],
  });
});

/**
 * The table below holds these functions and not their results, because it is built before
 * beforeEach has reset the store.
 */
const anEvent = () => events.of(sampleUser())[0]!;
/**
 * It has to be a public trip, since comments on any other are refused.
 */
const aTripReport = () => journalEntries.all().find(({ isPublic }) => isPublic)!;
/**
 * The fixed uuid makes the second send a repeat of the same comment instead of a new one.
 */
const greeting = 'comment: "Hi", uuid: "5f0c1d7e-0000-4000-a000-000000000001"';

test.each([
  ['createEventComment', anEvent, `eventUuid: $uuid, ${greeting}`],
  ['rsvpEvent', anEvent, 'eventUuid: $uuid, status: "going"'],
  ['createTripReportComment', aTripReport, `journalEntryUuid: $uuid, ${greeting}`],
])('%s, sent twice, notifies once', async (field, target, sent) => {
  const { uuid } = target();
  const send = () => ask(`mutation ($uuid: ID!) { ${field}(${sent}) { uuid } }`, { uuid }, stranger());
  // The sample data may hold notifications already, so the test compares with the count before.
  const before = notifications.all().length;
  await send();
  await send();
  expect(notifications.all()).toHaveLength(before + 1);
});
