import { createNamedUser } from './support/accounts';
import { restingPlace } from './support/drag';
import { mapReady, tapOnMap } from './support/map';
import { openApp } from './support/openApp';
import { expect, test } from './support/test';

test('a tide station tells its tide, also under a finger, and its ruler moves through the days', async ({
  page,
}) => {
  const lastKnownLocation = JSON.stringify({ coords: { longitude: -71.05, latitude: 42.354 } });
  await openApp(page, { stored: { lastKnownLocation } });
  const station = await page.waitForFunction(() => {
    const map = window.__map;
    if (!map?.loaded() || map.isMoving()) return undefined;
    const isDrawn = map.queryRenderedFeatures().some(({ properties }) => properties.name === 'Boston Harbor');
    const { x, y } = map.project([-71.05, 42.354]);
    return isDrawn ? { x, y } : undefined;
  });
  const { x, y } = (await station.jsonValue())!;
  await page.mouse.click(x, y);
  const drawer = page.getByTestId('drawer').last();
  await expect(drawer).toContainText('NOAA Station 8443970 · MA · High/Low');
  await expect(drawer).toContainText(/Current Tide.*(Rising|Falling).*Next High.*Lunar Outlook/);

  const title = await restingPlace(drawer.getByText('Current Tide'));
  await page.mouse.move(title.x, title.y);
  await page.mouse.wheel(0, 100);
  await expect(drawer.getByTestId('tideRuler')).toBeInViewport({ ratio: 1 });
  const plot = await restingPlace(drawer.getByTestId('tidePlot'));
  await page.mouse.move(plot.x + 60, plot.y + 60);
  await page.mouse.down();
  await expect(drawer.getByTestId('tideTooltip')).toContainText(/LST\/LDT-?\d+\.\d\dftTide/);
  await page.mouse.up();
  await expect(drawer.getByTestId('tideTooltip')).toHaveCount(0);

  const ruler = await restingPlace(drawer.getByTestId('tideRuler'));
  await page.mouse.move(ruler.x + 60, ruler.y + 14);
  await page.mouse.down();
  await page.mouse.move(ruler.x + 220, ruler.y + 14, { steps: 4 });
  await page.mouse.up();
  await drawer.getByRole('button', { name: 'Jump to today' }).click();
  await expect(drawer.getByRole('button', { name: 'Viewing today' })).toBeVisible();
});

test('a river takes a photo and a bookmark, and opens again from the bookmarks', async ({ page }) => {
  await openApp(page, { signedInAs: await createNamedUser(page) });
  await mapReady(page);
  await tapOnMap(page, 'Madison River');
  const drawer = page.getByTestId('drawer').last();
  await expect(drawer).toContainText('River Length130.5 miles');
  await drawer.getByRole('button', { name: /contribute/i }).click();
  const choosing = page.waitForEvent('filechooser');
  await page.getByText('Add Photo').click();
  await (await choosing).setFiles('assets/tandrel/icon.png');
  await page.getByPlaceholder(/Add a caption/).fill('Below the bridge');
  const attached = page.waitForRequest((request) => !!request.postData()?.includes('Below the bridge'));
  await page.getByText('Submit photos').click();
  await page.getByText('Yes, submit').click();
  await page.getByText('Back to map').click();
  await attached;

  await page.getByRole('button', { name: 'Bookmark' }).click();
  await page.getByText('Maybe Later').click();
  await expect(page.getByRole('button', { name: 'Unbookmark' })).toBeVisible();
  await drawer.getByRole('button', { name: 'Close Drawer' }).click();
  await page.evaluate(() => window.tandrel!.openLink('tandrel://saved/bookmarked-waterbodies'));
  await page.getByRole('button', { name: 'Navigate map to Madison River.' }).click();
  await expect(drawer.getByRole('heading', { name: 'Madison River', exact: true })).toBeInViewport();
});
