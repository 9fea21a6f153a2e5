// How smoothly the wind moves, and whether scrubbing through the weather ever leaves the map without it.
import { expect } from '@playwright/test';

import { mapIdle, mapReady } from '../../e2e/support/map';
import { openApp } from '../../e2e/support/openApp';
import { openBrowser } from '../openBrowser';
import { tell } from './support/figures';

const SECONDS = 5;

const browser = await openBrowser();
const page = await browser.newPhone();
await openApp(page);
await mapReady(page);

const switchOn = async (name: string) => {
  await page.getByTestId('MAP.LAYERS').click();
  await page.getByTestId('drawer').getByText('Weather', { exact: true }).click();
  await page.getByRole('switch', { name }).click();
  await page.getByRole('button', { name: /back/i }).click();
  const close = page.getByRole('button', { name: 'Close Drawer' });
  await expect(close).toHaveCount(1); // the drawer from before slides away
  await close.click();
  await page.getByTestId('MAP.CROSSHAIR').waitFor();
  await mapIdle(page);
};

await switchOn('Temperature');
await page.evaluate(`{
  globalThis.frameCount = { all: 0, blank: 0 };
  __map.on('render', () => {
    const sources = Object.keys(__map.getStyle().sources).filter((id) => /^weather-\\d/.test(id));
    frameCount.all += 1;
    if (!sources.some((id) => __map.isSourceLoaded(id))) frameCount.blank += 1;
  });
}`);
for (let step = 0; step < 20; step += 1) {
  await page.getByRole('slider').press('ArrowRight');
  await page.waitForTimeout(250);
}
await mapIdle(page);
const { all, blank } = await page.evaluate<{ all: number; blank: number }>('frameCount');
tell('weather: frames without it while scrubbing (none)', `${blank} of ${all}`);

await switchOn('Wind Flow');
// The zoom with the most particles.
await page.evaluate('void __map.jumpTo({ zoom: 7 })');
await mapIdle(page);
await page.waitForTimeout(2000);
const frames = await page.evaluate<number>(`new Promise((resolve) => {
  const end = performance.now() + ${SECONDS * 1000};
  const count = (so) => requestAnimationFrame((now) => (now < end ? count(so + 1) : resolve(so)));
  count(0);
})`);
tell('wind: frames a second with 900 particles (30 or more)', String(Math.round(frames / SECONDS)));
await browser.close();
