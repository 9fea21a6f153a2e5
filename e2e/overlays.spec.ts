import type { Page } from '@playwright/test';

import { mapIdle, mapReady } from './support/map';
import { openApp } from './support/openApp';
import { expect, test } from './support/test';

/** From the map through the layers' drawer to a switch, and back to the bare map. */
const switchOn = async (page: Page, row: string, name: string) => {
  await page.getByRole('button', { name: 'Show layers drawer.' }).click();
  await page.getByTestId('drawer').getByRole('button', { name: row }).click();
  await page.getByRole('switch', { name }).click();
  await page.getByRole('button', { name: 'Go back.' }).click();
  // The drawer from before may still be sliding away.
  await expect(page.getByTestId('drawer').getByRole('button', { name: row }).last()).toContainText(
    /On|Verizon|Wildfires/,
  );
  await expect(page.getByTestId('drawer')).toHaveCount(1);
  await page.getByRole('button', { name: 'Close Drawer' }).click();
  await expect(page.getByTestId('drawer')).toBeHidden();
};

const isDrawn = (page: Page, layer: string) =>
  page.evaluate((id) => window.__map!.queryRenderedFeatures({ layers: [id] }).length > 0, layer);

test('depths and a carrier draw once they are switched on, and load nothing before', async ({ page }) => {
  const tiles: string[] = [];
  page.on('request', (request) => {
    if (/\/v4\/.*(Bath|-voice)/.test(request.url())) tiles.push(request.url());
  });
  await openApp(page);
  await mapReady(page);
  await mapIdle(page);
  expect(tiles).toEqual([]);

  await switchOn(page, 'Depth Charts', 'Tandrel Bathymetry');
  await expect.poll(() => isDrawn(page, 'montanaBath_fill')).toBe(true);
  await switchOn(page, 'Cell Coverage', 'Verizon');
  await expect.poll(() => isDrawn(page, 'verizon-voice_fill')).toBe(true);
  expect(await isDrawn(page, 'att-voice_fill')).toBe(false);

  await page.reload();
  await mapReady(page);
  await expect.poll(() => isDrawn(page, 'montanaBath_fill')).toBe(true);
});

test('a tap on a wildfire tells about it', async ({ page }) => {
  await openApp(page);
  await mapReady(page);
  await switchOn(page, 'Weather', 'Wildfires');
  await page.evaluate(() => window.__map!.jumpTo({ center: [-111.42, 45.06], zoom: 10 }));
  await expect.poll(() => isDrawn(page, 'wildfirePoints')).toBe(true);
  const { x, y } = await page.evaluate(() => {
    const { left, top } = window.__map!.getCanvas().getBoundingClientRect();
    const point = window.__map!.project([-111.42, 45.06]);
    return { x: left + point.x, y: top + point.y };
  });
  await page.mouse.click(x, y);

  const drawer = page.getByTestId('drawer');
  await expect(drawer).toContainText(/Taylor Fork.*Wildfire Perimeter.*Fire Details.*Containment45%.*Area/);
  await drawer.getByRole('button', { name: 'Learn more about wildfire data' }).click();
  await expect(page.getByText('Fire Size (in acres)')).toBeVisible();
  await page.getByRole('button', { name: 'Go back.' }).click();
  await expect(drawer.last()).toContainText('Taylor Fork');
});
