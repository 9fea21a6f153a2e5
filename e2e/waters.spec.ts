import { drag, restingPlace } from './support/drag';
import { mapReady, tapOnMap } from './support/map';
import { openApp } from './support/openApp';
import { expect, test } from './support/test';

test('a river tells about itself, and leads to its places and back', async ({ page }) => {
  await openApp(page);
  await mapReady(page);
  await tapOnMap(page, 'Madison River');
  const drawer = page.getByTestId('drawer').last();
  const heading = (name: string) => page.getByRole('heading', { name, exact: true }).last();
  await expect(drawer).toContainText('River Length130.5 miles');
  await expect(drawer).toContainText(/Weather Conditions-?\d+° and \w+/);

  await drawer.getByText('+1 More', { exact: true }).click();
  await expect(heading('Transportation & Shuttles')).toBeInViewport();

  await drawer.getByRole('tab', { name: /Points of Interest/ }).click();
  await drawer.getByRole('button', { name: '8 Boat Ramps' }).click();
  await expect(heading('8 Boat Ramps')).toBeInViewport();
  await page.getByLabel('Search Boat Ramps').fill('caddis');
  await page
    .getByRole('button', { name: /Boat Ramp$/ })
    .last()
    .click();

  // One press leaves the place, back to the list that it was chosen from.
  await expect(heading('Caddis Boat Ramp')).toBeInViewport();
  await expect(heading('8 Boat Ramps')).toHaveCount(0);
  await drawer.getByRole('button', { name: 'Close Drawer' }).click();
  await expect(heading('Madison River')).toBeInViewport();
  await expect(drawer.getByRole('tab', { name: /Points of Interest/ })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});

test('a listed gauge tells what it measures, and Escape leads back to its row', async ({ page }) => {
  await openApp(page);
  await mapReady(page);
  await tapOnMap(page, 'Madison River');
  const drawer = page.getByTestId('drawer').last();
  await drawer.getByRole('tab', { name: 'Conditions' }).click();
  const row = drawer.getByRole('button', { name: 'Open Madison River near Ennis MT on the map' });
  await row.press('Enter');
  await expect(page.getByRole('heading', { name: 'Madison River near Ennis MT' })).toBeVisible();
  await expect(drawer.getByTestId('gaugeValue')).toContainText(/\d CFS.* ago/);
  // On its first control, or on the whole while that was still on its way.
  await expect(drawer.locator(':focus')).toBeAttached();
  await page.keyboard.press('Escape');
  await expect(drawer).toContainText('Flow Stations');
  await expect(row).toBeFocused();
});

test('a mouse drags the tabs of a drawer along, and its wheel opens the drawer fully', async ({ page }) => {
  await openApp(page);
  await mapReady(page);
  await tapOnMap(page, 'Madison River');
  const drawer = page.getByTestId('drawer').last();
  const tab = (name: string) => drawer.getByRole('tab', { name });
  await expect(drawer).toContainText('River Length130.5 miles');
  await expect(tab('Shuttles')).not.toBeInViewport();
  const { x, y } = await restingPlace(tab('Conditions'));
  await drag(page, 'mouse', [x + 200, y + 20], [x - 100, y + 20]);
  await expect(tab('Shuttles')).toBeInViewport();
  await expect(tab('Overview')).toHaveAttribute('aria-selected', 'true');

  await page.mouse.wheel(0, 100);
  await expect(drawer.getByText('River Length')).toBeInViewport();
});

test('a comment stands at once, also without a connection', async ({ page }) => {
  await openApp(page);
  await mapReady(page);
  await tapOnMap(page, 'Madison River');
  const drawer = page.getByTestId('drawer').last();
  await drawer.getByRole('button', { name: 'Leave a comment' }).click();
  await page.evaluate(() => window.tandrel!.goOffline());
  await page.getByLabel('Your comment').fill('Low and clear today.');
  await page.getByRole('button', { name: 'Submit comment' }).click();
  await expect(drawer.getByText('Low and clear today.')).toBeVisible();
});

test('a river that was never looked at says what is missing while offline', async ({ page }) => {
  await openApp(page);
  await mapReady(page);
  await page.evaluate(() => window.tandrel!.goOffline());
  await tapOnMap(page, 'Madison River');
  const drawer = page.getByTestId('drawer').last();
  await expect(drawer.getByText("You're offline")).toBeVisible();
  await page.evaluate(() => window.tandrel!.goOnline());
  await expect(drawer).toContainText('River Length130.5 miles');
  await expect(drawer.getByText("You're offline")).toHaveCount(0);
});
