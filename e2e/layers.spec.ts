import { mapIdle, mapReady, tapOnBareLand } from './support/map';
import { openApp } from './support/openApp';
import { expect, test } from './support/test';

const shownBaseMap = () => window.__map?.getStyle()?.name;

test('a chosen base map stays after a reload', async ({ page }) => {
  await openApp(page);
  await mapReady(page);
  await page.getByRole('button', { name: 'Show layers drawer.' }).click();
  const topographic = page.getByRole('button', { name: 'Topographic' });
  await topographic.click();
  await expect(topographic).toHaveAttribute('aria-pressed', 'true');
  const before = await page.evaluate(shownBaseMap);

  await page.reload();
  await expect.poll(() => page.evaluate(shownBaseMap)).toBe(before);
  await page.getByRole('button', { name: 'Show layers drawer.' }).click();
  await expect(topographic).toHaveAttribute('aria-pressed', 'true');
});

test('land that is switched on tells whose it is', async ({ page }) => {
  await openApp(page);
  await mapReady(page);
  await page.getByRole('button', { name: 'Show layers drawer.' }).click();
  // A quick finger doesn't wait until the drawer has opened.
  await page.getByRole('button', { name: 'Land & Property' }).dispatchEvent('click');
  await page.getByRole('switch', { name: 'Public Land' }).click();
  await page.getByRole('switch', { name: 'Private Land' }).press('Space');

  await page.getByRole('button', { name: 'Go back.' }).click();
  const drawer = page.getByTestId('drawer');
  await expect(drawer.getByRole('button', { name: 'Public Land, Private Land' })).toBeVisible();
  await drawer.getByRole('button', { name: 'Close Drawer' }).click();
  await expect(drawer).toBeHidden();

  await page.evaluate(() => window.__map!.jumpTo({ zoom: 13 }));
  await mapIdle(page);
  await tapOnBareLand(page);
  await expect(drawer).toContainText('Property Parcels');
  await expect(drawer).toContainText('Owner:');
  await expect(drawer).toHaveCount(1);
});
