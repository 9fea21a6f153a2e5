// The start of the app, and the first things done on the map.
import { mapIdle, mapReady, tapOnMap } from '../../e2e/support/map';
import { openApp } from '../../e2e/support/openApp';
import { openBrowser } from '../openBrowser';
import { median, ms, tell, timed } from './support/figures';
import { watchTap } from './support/pageClock';
import { describeFrames, framesOfPan } from './support/pan';

/** Metro hands each module's function to `__d`. Wrapped on its way there, it tells when it runs. */
const countModules = `{
  let define;
  globalThis.modules = { all: 0, run: 0 };
  const counting = (factory, ...rest) => {
    modules.all += 1;
    define((...values) => ((modules.run += 1), factory(...values)), ...rest);
  };
  Object.defineProperty(globalThis, '__d', { get: () => define && counting, set: (given) => (define = given) });
}`;

const browser = await openBrowser();
const cold: number[] = [];
const warm: number[] = [];
for (let run = 0; run < 3; run += 1) {
  const phone = await browser.newPhone();
  cold.push(await timed(() => openApp(phone).then(() => mapReady(phone))));
  warm.push(await timed(() => phone.reload().then(() => mapReady(phone))));
  await phone.close();
}
tell('start to a usable map, first time', ms(median(cold)));
tell('start to a usable map, again', ms(median(warm)));

const page = await browser.newPhone();
await page.addInitScript(countModules);
let tiles = 0;
page.on('request', (request) => void (tiles += Number(/\/\d+\/\d+\/\d+[.@]/.test(request.url()))));
await openApp(page);
await mapReady(page);
tell(
  'modules run until the map is usable',
  await page.evaluate<string>('`${modules.run} of ${modules.all}`'),
);
tell('tiles asked for until then', String(tiles));

await mapIdle(page);
tell('frames of a pan', describeFrames(await framesOfPan(page)));

const taps: number[] = [];
const drawings: number[] = [];
// Each time the first tap after a start, which also has to run the drawer's modules. Single ones differ by half.
for (let run = 0; run < 15; run += 1) {
  await page.reload();
  await mapReady(page);
  await mapIdle(page);
  const untilDrawn = await watchTap(page, "document.querySelector('[data-testid=drawer]')");
  taps.push(
    await timed(async () => {
      await tapOnMap(page, 'Madison River');
      await page.getByTestId('drawer').first().waitFor();
    }),
  );
  drawings.push(await untilDrawn());
}
tell("tap to drawer, by the page's clock", ms(median(drawings)));
tell('tap to drawer, with the work of the test tool', ms(median(taps)));
await browser.close();
