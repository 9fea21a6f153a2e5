// @vitest-environment node
import { shopEmbedPage } from '../../services/shopEmbed';
import { shopReports, shops } from '../data/shops';
import { sampleUser, users } from '../data/users';
import { resetStore } from '../store';
import { ask, send } from '../testing';

beforeEach(resetStore);

const [owner, crew, invited] = [0, 1, 2].map((i) => () => users.all()[i]!) as [
  typeof sampleUser,
  typeof sampleUser,
  typeof sampleUser,
];
const { id } = shops.all()[0]!;

test('the owner runs the shop, the crew publishes, and who was only invited does neither', async () => {
  const rename =
    'mutation ($id: ID!) { updateShop(input: { shopId: $id, name: "New", bio: null }) { name bio websiteUrl } }';
  const publish = `mutation ($id: ID!) {
    createShopReport(input: { shopId: $id, waterbodyId: 1, rating: GOOD, body: "Good", waterTempFOverride: 51 }) {
      conditions { flowCfs flowSource waterTempF waterTempSource weatherSource }
    }
  }`;
  await expect(ask(rename, { id }, crew())).rejects.toThrow('Only the owner');
  expect(await ask(rename, { id }, owner())).toEqual({
    name: 'New',
    bio: null,
    websiteUrl: 'lone-pine-fly-shop.example',
  });

  await expect(ask(publish, { id }, invited())).rejects.toThrow('Only the staff');
  await ask(
    'mutation ($id: ID!) { acceptShopCrewInvitation(shopId: $id) { acceptedAt } }',
    { id },
    invited(),
  );
  expect(await ask(publish, { id }, invited())).toEqual({
    conditions: {
      flowCfs: expect.any(Number),
      flowSource: 'gauge',
      waterTempF: 51,
      waterTempSource: 'manual',
      weatherSource: 'forecast',
    },
  });
});

test('only the owner sees the crew, and nobody can remove the owner', async () => {
  const list = async (user: typeof owner) =>
    (
      (await ask('query ($id: ID!) { shop(id: $id) { crew { inviteEmail } } }', { id }, user())) as {
        crew: [];
      }
    ).crew;
  expect(await list(owner)).toHaveLength(4);
  expect(await list(crew)).toEqual([]);

  const remove = (userId: string) =>
    send(
      'mutation ($id: ID!, $userId: ID!) { removeShopCrewMember(shopId: $id, userId: $userId) { id } }',
      { id, userId },
      owner(),
    );
  expect((await remove('1')).errors).toMatchObject([{ extensions: { code: 'CONFLICT' } }]);
  await remove('2');
  expect(await list(owner)).toHaveLength(3);
});

test('an invitation belongs to its address, and is accepted when that signs in', async () => {
  const accept = 'mutation ($id: ID!) { acceptShopCrewInvitation(shopId: $id) { id } }';
  await expect(ask(accept, { id }, users.all()[5])).rejects.toThrow('invitation not found');

  await ask('mutation { createNewUser(email: "Newcomer@guides.example", password: "river-time") }');
  const newcomer = users.all().find(({ userName }) => userName === 'Newcomer');
  expect(await ask('{ myShops { id } }', {}, newcomer)).toEqual([{ id }]);
});

test("what a shop writes stays text on other people's pages", async () => {
  const shop = shops.put({ ...shops.all()[0]!, name: '</title><script>' });
  shopReports.put({ ...shopReports.all()[0]!, body: '<img src=x onerror=alert(1)>' });
  const html = await shopEmbedPage(shop.slug).text();
  expect(html).toContain('img src=x');
  expect(html).not.toMatch(/<script|<img/);
});
