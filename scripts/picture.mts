// Takes the pictures of the app in the README anew: `npm run picture`.
import { button } from '../e2e/support/controls';
import { mapIdle, mapReady, tapOnMap } from '../e2e/support/map';
import { openApp } from '../e2e/support/openApp';
import { openBrowser } from './openBrowser';

const browser = await openBrowser();
const page = await browser.newPhone({ deviceScaleFactor: 1.5 });
const take = async (name: string) => {
  await page.waitForTimeout(4000); // pictures load, drawers come to rest
  await page.screenshot({ path: `docs/pictures/${name}.jpg`, quality: 80 });
  console.log(`docs/pictures/${name}.jpg`);
};

await openApp(page, { phone: { permissions: { notifications: 'granted', location: 'granted' } } });
await mapReady(page);
await mapIdle(page);
await tapOnMap(page, 'Madison River');
await take('river');

await page.getByRole('tab', { name: 'Conditions' }).click();
await button(page, 'Open Madison River near Ennis MT on the map').click();
await take('gauge');

await page.goto('/');
for (const tab of ['Journal', 'Community']) {
  await page.getByTestId(`TAB.${tab}`).click();
  await take(tab.toLowerCase());
}
await browser.close();
