// Measures what the user waits for: `npm run bench`. It only tells, and never fails a build.
import { cpus } from 'node:os';

import type { Page } from '@playwright/test';

import { mapIdle, mapReady, tapOnMap } from '../e2e/support/map';
import { openApp } from '../e2e/support/openApp';
import { openBrowser } from './openBrowser';
import { codeSize } from './sizes.mjs';

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
const ms = (value: number) => `${Math.round(value)} ms`;
const timed = async (work: () => Promise<unknown>) => {
  const start = performance.now();
  await work();
  return performance.now() - start;
};

/** The length of each frame while a finger drags the map to and fro. */
const framesOfPan = async (page: Page) => {
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(window, { frames });
    let last = performance.now();
    const next = (now: number) => {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
  });
  await page.mouse.move(195, 500);
  await page.mouse.down();
  for (let step = 0; step <= 180; step += 1) {
    const angle = (step / 180) * 4 * Math.PI;
    await page.mouse.move(195 + 150 * Math.sin(angle), 500 - 250 * Math.sin(angle / 2) ** 2);
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
  return page.evaluate(() => (window as unknown as { frames: number[] }).frames.slice(1));
};

const browser = await openBrowser();
const cold: number[] = [];
const warm: number[] = [];
const rows: Record<string, string> = {};
let page = await browser.newPhone();

for (let run = 0; run < 3; run += 1) {
  page = await browser.newPhone();
  cold.push(await timed(() => openApp(page).then(() => mapReady(page))));
  warm.push(await timed(() => page.reload().then(() => mapReady(page))));
}
rows['start to a usable map, first time'] = ms(median(cold));
rows['start to a usable map, again'] = ms(median(warm));

await mapIdle(page);
const frames = await framesOfPan(page);
rows['frames of a pan'] =
  `${ms(median(frames))} in the middle, ${ms(Math.max(...frames))} the longest, ${frames.filter((frame) => frame > 100).length} of ${frames.length} over 100 ms`;

await page.reload();
await mapReady(page);
await mapIdle(page);
rows['tap to drawer'] = await timed(async () => {
  await tapOnMap(page, 'Madison River');
  await page.getByTestId('drawer').first().waitFor({ timeout: 5000 });
}).then(ms, () => 'no drawer opened');
await browser.close();

for (const platform of ['web', 'android', 'ios'])
  rows[`${platform} bundle`] = codeSize(platform) ?? 'not made';
const width = Math.max(...Object.keys(rows).map(({ length }) => length));
console.log(`\nMedians on ${cpus().length} processors, the map drawn without a graphics card:`);
for (const [name, value] of Object.entries(rows)) console.log(`  ${name.padEnd(width)}  ${value}`);
