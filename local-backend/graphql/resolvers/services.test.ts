// @vitest-environment node
import { partnerBrands } from '../data/partnerBrands';
import { users } from '../data/users';
import { resetStore } from '../store';
import { ask } from '../testing';

beforeEach(resetStore);

test('each brand gives its benefit in its own way, and a code of a pool only once', async () => {
  const redeem = (uuid: string) =>
    ask(
      'mutation ($uuid: ID!) { redeemPartnerBenefit(brandUuid: $uuid) { code url poolExhausted alreadyClaimed } }',
      { uuid },
    );
  const brands = partnerBrands.all().map(({ uuid }) => uuid);
  const nothing = { code: null, url: null, poolExhausted: false, alreadyClaimed: false };
  expect(await Promise.all(brands.map(redeem))).toEqual([
    { ...nothing, code: 'TANDREL15' },
    { ...nothing, code: 'DRY-7F2K' },
    { ...nothing, url: expect.stringMatching(/^https:/) },
    { ...nothing, poolExhausted: true },
    nothing,
    { ...nothing, code: 'STRAP-07', alreadyClaimed: true },
  ]);
  expect(await redeem(brands[1]!)).toEqual({ ...nothing, code: 'DRY-7F2K', alreadyClaimed: true });
});

test('the assistant takes its time, then answers once in one conversation of its user', async () => {
  const submit = (userMessage: string) =>
    ask(
      'mutation ($id: String!, $userMessage: String!) { createChat(clientRequestId: $id, userMessage: $userMessage) { message } }',
      { id: userMessage, userMessage },
    );
  const poll = (id: string) =>
    ask(
      'query ($id: String!) { pollChat(clientRequestId: $id) { status message assistantMessage conversationId } }',
      { id },
    ) as Promise<{ status: string; message?: string; assistantMessage?: string; conversationId: string }>;
  const results = async (question: string) => {
    await submit(question);
    await submit(question);
    const all = [];
    for (let i = 0; i < 4; i++) all.push(await poll(question));
    return all;
  };

  const answered = await results('How is Ennis Lake?');
  expect(answered.map(({ status }) => status)).toEqual(['NOT_FOUND', 'THINKING', 'COMPLETED', 'COMPLETED']);
  expect(answered.at(-1)!.assistantMessage).toContain('## Ennis Lake today');
  expect((await results('Please fail')).at(-1)).toMatchObject({
    status: 'FAILED',
    message: expect.any(String),
  });

  const history =
    'query ($conversationId: String!) { conversation(conversationId: $conversationId) { messages { role } } }';
  expect(await ask(history, answered.at(-1))).toEqual({
    messages: [{ role: 'user' }, { role: 'assistant' }],
  });
  await expect(ask(history, answered.at(-1), users.all()[1])).rejects.toThrow('403');
  await expect(ask(history, { conversationId: 'unknown' })).rejects.toThrow('404');
});

test('a reel can be deleted while it is pending and unpaid', async () => {
  const reels = (await ask('{ rivanetReelSubmissions { uuid } }')) as { uuid: string }[];
  const remove = 'mutation ($uuid: ID!) { deleteRivanetReelSubmission(uuid: $uuid) { uuid } }';
  const results = await Promise.allSettled(reels.map((reel) => ask(remove, reel)));
  expect(results.map(({ status }) => status)).toEqual(['fulfilled', ...Array(4).fill('rejected')]);
});
