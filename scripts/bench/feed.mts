// What a feed of 500 entries draws, and what a like draws again.
import { openApp } from '../../e2e/support/openApp';
import { openBrowser } from '../openBrowser';
import { tell } from './support/figures';

const ENTRIES = 500;

/** Runs in the page. A card that React draws again gets new props on its element, even if nothing in it changes. */
const propsOfCards = `[...document.querySelectorAll('[data-testid="feed card"]')].map(
  (card) => card[Object.keys(card).find((key) => key.startsWith('__reactProps'))])`;

const browser = await openBrowser();
const page = await browser.newPhone();
await page.route('**/api', async (route) => {
  if (!route.request().postData()?.includes('GetCommunityFeed')) return route.fallback();
  const { data } = await (await route.fetch()).json();
  const { items } = data.communityFeed;
  const copy = (_: unknown, i: number) => ({
    ...items[i % items.length],
    id: `${i}`,
    uuid: `entry-${i}`,
    journalEntryUuid: null,
  });
  Object.assign(data.communityFeed, { items: Array.from({ length: ENTRIES }, copy), hasMore: false });
  return route.fulfill({ json: { data } });
});
await openApp(page, { phone: { permissions: { notifications: 'granted', location: 'granted' } } });
await page.getByTestId('TAB.Community').click();
const cards = page.getByTestId('feed card');
await cards.first().waitFor();

let most = 0;
for (let step = 0; step < 30; step++) {
  await page.getByTestId('feed').evaluate((list) => list.scrollBy(0, 1000));
  await page.waitForTimeout(150);
  most = Math.max(most, await cards.count());
}
tell(`feed: most cards drawn at once, of ${ENTRIES}`, String(most));

await page.waitForTimeout(1000); // until the list has filled its window
await page.evaluate(`void (globalThis.before = ${propsOfCards})`);
await page
  .getByRole('button', { name: /ike post$/ })
  .nth(5)
  .dispatchEvent('click');
await page.waitForTimeout(500);
const redrawn = await page.evaluate(`${propsOfCards}.filter((props) => !before.includes(props)).length`);
tell('feed: cards drawn again by a like (1)', String(redrawn));
await browser.close();
