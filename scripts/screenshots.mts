// Takes the pictures of the app in the README anew: `npm run screenshots`.
import type { Page } from '@playwright/test';

import { button } from '../e2e/support/controls';
import { drag, restingPlace } from '../e2e/support/drag';
import { mapIdle, mapReady, tapOnMap } from '../e2e/support/map';
import { openApp } from '../e2e/support/openApp';
import { openBrowser } from './openBrowser';
import { serveApp } from './serveApp';

const browser = await openBrowser();
const newPhone = (baseURL = process.env.APP) =>
  // Where the sample region is, or the warmest hour is midnight.
  browser.newPhone({ baseURL, deviceScaleFactor: 1.5, timezoneId: 'America/Denver' });
const phone = { permissions: { notifications: 'granted', location: 'granted' } } as const;

const take = async (page: Page, name: string) => {
  await page.waitForTimeout(8000); // pictures load, drawers come to rest
  await page.screenshot({ path: `docs/pictures/${name}.jpg`, quality: 80 });
  console.log(`docs/pictures/${name}.jpg`);
};

const pullUp = async (page: Page) => {
  const drawer = page.getByTestId('drawer');
  const { x, y } = await restingPlace(drawer);
  await drag(page, 'mouse', [x + 195, y + 12], [x + 195, 60]);
};

const page = await newPhone();
await openApp(page, { phone });
await mapReady(page);
await mapIdle(page);
await tapOnMap(page, 'Madison River');
await take(page, 'river');

await page.getByRole('tab', { name: 'Conditions' }).click();
await button(page, 'Open Madison River near Ennis MT on the map').click();
await page.getByRole('img', { name: /^Chart of the last 7 days/ }).waitFor();
await pullUp(page);
await take(page, 'gauge');

await page.goto('/');
await page.getByTestId('TAB.Journal').click();
await page.getByText('Jefferson with the kids').click();
await take(page, 'trip');

await page.goto('/');
await page.getByTestId('TAB.Community').click();
// A post with a photo, its author below the header.
const post = await restingPlace(page.getByText('Ramp is slippery in the morning, fine by ten.'));
await page.mouse.move(post.x, 400);
await page.mouse.wheel(0, post.y - 220);
await take(page, 'feed');
await page.context().close();

const angler = await newPhone(await serveApp('quillmere'));
await openApp(angler, { path: '/journal', phone });
await button(angler, /Brown Trout \+ Madison River/)
  .first()
  .click();
await take(angler, 'catch');
await browser.close();
process.exit();
