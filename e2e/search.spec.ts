import type { Page } from '@playwright/test';

import { mapIdle, mapReady } from './support/map';
import { openApp } from './support/openApp';
import { expect, test } from './support/test';

const field = (page: Page) => page.getByPlaceholder('Find places to paddle');
const row = (page: Page, name: RegExp | string) => page.getByRole('button', { name }).first();
const mapCenter = (page: Page) =>
  page.evaluate(() => window.__map!.getCenter().toArray().map(Math.round).join());

const openSearch = async (page: Page) => {
  await row(page, 'Open search.').click();
  await expect(field(page)).toBeFocused();
};

test.beforeEach(async ({ page }) => {
  await openApp(page);
  await mapReady(page);
  await openSearch(page);
});

test('a few letters lead to a river, which opens again from the recent ones without a connection', async ({
  page,
}) => {
  await page.keyboard.type('madis');
  await expect(page.getByText('Water Bodies')).toBeVisible();
  await row(page, /^Madison River WY, MT/).click();
  await expect(page.getByTestId('drawer')).toContainText('Madison River');

  await page.reload();
  await mapReady(page);
  await page.evaluate(() => window.tandrel!.goOffline());
  await openSearch(page);
  await expect(page.getByText("You're offline. Searching needs a connection.")).toBeVisible();
  await expect(page.getByRole('button', { name: 'madis', exact: true })).toBeVisible();
  await row(page, /^Madison River WY, MT/).click();
  await expect(page.getByTestId('drawer')).toContainText('Madison River');
});

test('a chosen place comes into view above its drawer', async ({ page }) => {
  await page.keyboard.type('old ferry');
  await row(page, 'Old Ferry Boat Ramp').click();
  await expect(page.getByTestId('drawer')).toContainText('Old Ferry Boat Ramp');
  await mapIdle(page);
  const { x, y } = await page.evaluate(() => {
    const [{ centerPoint }] = JSON.parse(localStorage.getItem('app\\recentSearchResults')!);
    return window.__map!.project(centerPoint.coordinates);
  });
  expect(x).toBeCloseTo(page.viewportSize()!.width / 2, -1);
  expect(y).toBeGreaterThan(100);
  expect(y).toBeLessThan((await page.getByTestId('drawer').boundingBox())!.y);
});

test('typed coordinates open their drawer, and leave a pin that opens it again', async ({ page }) => {
  await page.keyboard.type('45.4 -112.9');
  await row(page, '[45.4000° N, 112.9000° W] Go to coordinates').click();
  await expect(page.getByTestId('drawer')).toBeVisible();
  await expect.poll(() => mapCenter(page)).toBe('-113,45');

  await page.keyboard.press('Escape');
  await expect(page.getByTestId('drawer')).toBeHidden();
  await row(page, '[45.4000° N, 112.9000° W]').click();
  await expect(page.getByTestId('drawer')).toBeVisible();
});

test('Escape leaves the search, and a town moves the map', async ({ page }) => {
  await page.keyboard.type('qqqzzz');
  await expect(page.getByText('No results found')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(field(page)).toBeHidden();

  await openSearch(page);
  await expect(page.getByText('Nearby')).toBeVisible();
  await page.keyboard.type('denv');
  await row(page, 'Denver, Colorado, United States').click();
  await expect.poll(() => mapCenter(page)).toBe('-105,40');
});
