// Somebody who has used the app for ten years beside one with 30 records of each kind, the processor slowed 4 times.
// No action should take the first more than twice as long, and no frame more than half a second.
import type { Locator, Page } from '@playwright/test';

import type { Credentials } from '../../e2e/support/accounts';
import { button } from '../../e2e/support/controls';
import { kept } from '../../e2e/support/kept';
import { mapIdle, mapReady } from '../../e2e/support/map';
import { openApp } from '../../e2e/support/openApp';
import { openBrowser } from '../openBrowser';
import { serveApp } from '../serveApp';
import { median, ms, tell, timed } from './support/figures';
import { addUser, type Amounts } from './support/longUser';
import { shows, watchTap } from './support/pageClock';
import { framesOfPan } from './support/pan';

/** Does something, and tells how long the user waits for it. */
type Action = (page: Page, user: Credentials) => Promise<number>;

const watchFrames = `{
  globalThis.longestFrame = 0;
  new PerformanceObserver((list) => {
    longestFrame = Math.max(longestFrame, ...list.getEntries().map(({ duration }) => duration));
  }).observe({ type: 'long-animation-frame', buffered: true });
}`;

/** Until the page has had nothing to do for a second: what an action has asked for may still be on its way. */
const untilAtRest = `(async () => {
  const start = performance.now();
  for (let last = start, calmSince = start; last - calmSince < 1000 && last - start < 15_000; ) {
    await new Promise((done) => setTimeout(done, 50));
    if (performance.now() - last > 150) calmSince = performance.now();
    last = performance.now();
  }
})()`;

const browser = await openBrowser();

const openPhone = async (baseURL: string, records: Amounts) => {
  const page = await browser.newPhone({ baseURL });
  page.setDefaultTimeout(120_000);
  await page.addInitScript(watchFrames);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const user = addUser(records);
  return {
    measure: async (act: Action) => {
      await page.evaluate('longestFrame = 0');
      const time = await act(page, user);
      await page.evaluate(untilAtRest);
      return { time, longest: await page.evaluate<number>('longestFrame') };
    },
    end: async () => {
      const texts: object[] = JSON.parse(await kept(page));
      await page.context().close();
      return `${(texts.flatMap(Object.values).join('').length / 1e6).toFixed(1)} MB`.padStart(8);
    },
  };
};

const compare = async (
  brand: Parameters<typeof serveApp>[0],
  [few, many]: [Amounts, Amounts],
  actions: Record<string, Action>,
) => {
  const baseURL = await serveApp(brand);
  const [one, other] = [await openPhone(baseURL, few), await openPhone(baseURL, many)];
  tell(`${brand}: 30 of each, and ten years`, '    time            longest frame');
  for (const [what, act] of Object.entries(actions)) {
    const before = await one.measure(act);
    const now = await other.measure(act);
    const figures = [before.time, now.time, before.longest, now.longest].map((time) => ms(time).padStart(8));
    const slower = now.time > 2 * before.time ? '  more than twice as long' : '';
    const frozen = now.longest > 500 ? '  a frame over 500 ms' : '';
    tell(`  ${what}`, figures.join(' ') + slower + frozen);
  }
  tell('  stored', `${await one.end()} ${await other.end()}`);
};

/** What is pressed is found before it counts. */
const openBy = async (press: Locator, words: string) => {
  await press.waitFor();
  const untilDrawn = await watchTap(press.page(), shows(words));
  await press.tap();
  return untilDrawn();
};
const tab = (page: Page, name: string) => page.getByTestId(`TAB.${name}`);

const trips = (page: Page) => page.getByRole('button', { name: /^Journal entry:/ });
const catches = (page: Page) => page.getByRole('button', { name: / River/ });

const startInto =
  (journal: typeof trips): Action =>
  (page, signedInAs) =>
    timed(async () => {
      await openApp(page, { path: '/journal', signedInAs });
      await journal(page).first().waitFor();
    });

/** The page stands still while the cache is stored. */
const putAway: Action = (page) => timed(() => page.evaluate(() => tandrel.leaveApp()));

const startAgain: Action = (page) => timed(() => page.goto('/map').then(() => mapReady(page)));

const pan: Action = async (page) => {
  await mapIdle(page);
  return median(await framesOfPan(page));
};

const openProfile: Action = (page) => openBy(tab(page, 'Saved'), 'Edit profile');

const openList =
  (name: string, more: string): Action =>
  async (page, user) => {
    await openProfile(page, user);
    await page.evaluate(untilAtRest); // a page that still slides in takes no taps
    return openBy(page.getByText(name, { exact: true }), more);
  };
const openWaypoints = openList('Waypoints', 'More options for waypoint');

/** Two screens at a time, as a finger flings it, each drawn before the next. Tells the time for one screen. */
const scrollToEnd =
  (journal: typeof trips): Action =>
  (page) =>
    journal(page)
      .first()
      .evaluate(async (card) => {
        let list = card.parentElement!;
        while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement!;
        // Where nothing is drawn yet, the finger meets what holds the whole list.
        const isDrawn = () =>
          [300, 400, 500].some((y) => document.elementFromPoint(195, y)!.clientHeight < list.clientHeight);
        const start = performance.now();
        let arrived = start;
        for (let still = 0; still < 60; still += 1) {
          const top = list.scrollTop;
          if (isDrawn()) list.scrollTop += 2 * list.clientHeight;
          await new Promise(requestAnimationFrame);
          if (list.scrollTop === top && isDrawn()) continue;
          still = 0;
          arrived = performance.now();
        }
        return ((arrived - start) * list.clientHeight) / list.scrollTop;
      });

await compare(
  'tandrel',
  [
    { trips: 30, routes: 30, waypoints: 30 },
    { trips: 1000, routes: 350, waypoints: 800 },
  ],
  {
    'the first start, into the journal': startInto(trips),
    'put away': putAway,
    'the second start, to a usable map': startAgain,
    'a pan with 30 and 200 waypoints, its middle frame': pan,
    '"You"': openProfile,
    'the list of routes': openList('Routes', 'More options for route'),
    'the list of waypoints': openWaypoints,
    'the journal': (page) => openBy(tab(page, 'Journal'), 'Journal entry:'),
    'the journal scrolled to its end, each screen': scrollToEnd(trips),
    'a trip opened': (page) => openBy(trips(page).last(), 'Journal title'),
    'a trip saved': async (page) => {
      await page.locator('[aria-label="Trip notes"]').fill('Herons at the bend');
      return openBy(button(page, 'Go back'), 'Journal entry:');
    },
    'put away after that': putAway,
  },
);

await compare(
  'quillmere',
  [
    { catches: 30, waypoints: 30 },
    { catches: 3000, waypoints: 800 },
  ],
  {
    'the first start, into the journal': startInto(catches),
    'put away': putAway,
    'the second start, to a usable map': startAgain,
    'a pan with 30 and 200 waypoints, its middle frame': pan,
    '"You"': openProfile,
    'the list of waypoints': openWaypoints,
    'the journal': (page) => openBy(tab(page, 'Journal'), ' River'),
    'the insights': async (page) => {
      const time = await openBy(button(page, /^Journal Insights/), 'Your most productive month is');
      await page.goBack();
      return time;
    },
    'the journal scrolled to its end, each screen': scrollToEnd(catches),
    'a catch opened': (page) => openBy(catches(page).last(), 'Edit Journal Entry'),
    'a catch saved': async (page) => {
      await button(page, 'Edit Journal Entry').tap();
      await page.locator('[aria-label="Notes"]').last().fill('Behind the second boulder');
      return openBy(button(page, 'Update Journal Entry'), 'Journal entry updated');
    },
    'put away after that': putAway,
  },
);
await browser.close();
process.exit();
