// How soon a saved waypoint can be tapped on the map.
import { mapIdle, mapReady } from '../../e2e/support/map';
import { openApp } from '../../e2e/support/openApp';
import { openBrowser } from '../openBrowser';
import { median, ms, tell } from './support/figures';

/** Runs in the page, so that the way there and back is no part of the figure. */
const untilPin = (name: string) =>
  new Promise<number>((resolve) => {
    const start = performance.now();
    new MutationObserver(() => {
      if (document.querySelector(`[role="button"][aria-label="${name}"]`)) resolve(performance.now() - start);
    }).observe(document.body, { subtree: true, childList: true, attributes: true });
    [...document.querySelectorAll<HTMLElement>('[role="button"]')]
      .find((button) => button.textContent === 'Save')!
      .click();
  });

const browser = await openBrowser();
const page = await browser.newPhone();
await openApp(page);
await mapReady(page);
// Nothing reaches the backend, whose sample user the other figures need as it is.
await page.evaluate(() => tandrel.goOffline());
const times: number[] = [];
for (const name of ['First', 'Second', 'Third', 'Fourth', 'Fifth']) {
  await page.evaluate(() => tandrel.openLink('tandrel://map/createWaypointDrawer'));
  await page.getByLabel('Waypoint name').fill(name);
  await mapIdle(page);
  times.push(await page.evaluate(untilPin, name));
  await page.getByLabel('Waypoint name').waitFor({ state: 'detached' });
}
tell('from "Save" to the pin on the map', ms(median(times)));
await browser.close();
