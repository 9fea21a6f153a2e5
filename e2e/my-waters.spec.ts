import type { Locator } from '@playwright/test';

import { askBackend, createUser, signIn } from './support/accounts';
import { button } from './support/controls';
import { drag, restingPlace } from './support/drag';
import { mapIdle, mapReady, tapOnMap } from './support/map';
import { openApp } from './support/openApp';
import { expect, test } from './support/test';

const middleOf = async (locator: Locator): Promise<[number, number]> => {
  await restingPlace(locator);
  const { x, y, width, height } = (await locator.boundingBox())!;
  return [x + width / 2, y + height / 2];
};

test('a new user picks a gauge on the map, reads its chart, and finds it in My Waters', async ({ page }) => {
  await openApp(page, {
    signedInAs: await createUser(page),
    stored: {
      lastKnownLocation: JSON.stringify({ coords: { longitude: -111.75, latitude: 45.23 } }),
      userHasSeenEngagementNotifications: 'true',
    },
  });
  await mapReady(page);
  await page.getByTestId('TAB.MyWaters').click();
  await button(page, 'Build your dashboard').click();
  await expect(button(page, 'Dismiss')).toBeVisible();
  await button(page, 'Open search.').click({ trial: true });
  await mapIdle(page);
  await tapOnMap(page, 'Madison River near Cameron MT');

  const [x, y] = await middleOf(page.getByRole('img', { name: /^Chart of the last 7 days/ }));
  await page.mouse.move(x, y - 60);
  await page.mouse.down();
  await expect(page.getByTestId('gaugeValue')).toContainText(/CFS\w{3}, \w{3} \d+ · /);
  await page.mouse.up();
  await expect(page.getByTestId('gaugeValue')).toContainText(/ ago$/);

  await button(page, 'Add to My Waters').click();
  await page.getByLabel('Set Lowest Ideal Flow').fill('1');
  await page.getByLabel('Set Highest Ideal Flow').fill('90000');
  await button(page, 'Save Your Ideal Conditions').click();
  await expect(page.getByTestId('waterName')).toHaveText('Madison River');
  await expect(page.getByRole('button', { name: /^Flow .* CFS, ideal$/ })).toBeVisible();
  await expect(button(page, 'Dismiss')).toHaveCount(0);
  // The map showed gauges only for the moment.
  expect(await page.evaluate(() => localStorage.getItem('app\\POI_VISIBILITIES'))).toBeNull();
});

test('waters are sorted by mouse, their gauges by finger, and both stay so', async ({ page }) => {
  const user = await createUser(page);
  const token = await signIn(page, user);
  for (const [id, water] of [
    [30, 'Lower'],
    [2, 'Upper'],
    [4, 'Upper'],
  ])
    await askBackend(
      page,
      `mutation { followFlowStation(flowSiteId: ${id}, waterName: "${water}") { uuid } }`,
      {},
      token,
    );
  await openApp(page, { signedInAs: user, path: '/myWaters' });
  await expect(page.getByTestId('waterName')).toHaveText(['Upper', 'Lower']);
  await button(page, 'Sort List').click();

  const [x, y] = await middleOf(button(page, 'Reorder Upper'));
  await drag(page, 'mouse', await middleOf(button(page, 'Reorder Lower')), [x, y - 20]);
  await expect(page.getByTestId('waterName')).toHaveText(['Lower', 'Upper']);

  const handles = page.getByRole('button', { name: /^Reorder / });
  const last = (await handles.last().getAttribute('aria-label'))!;
  const [left, top] = await middleOf(handles.nth(3));
  await drag(page, 'finger', await middleOf(handles.last()), [left, top - 10]);
  await expect(handles.nth(3)).toHaveAttribute('aria-label', last);
  await button(page, 'Done').click();

  await page.reload();
  await expect(page.getByTestId('waterName')).toHaveText(['Lower', 'Upper']);
  await expect(page.getByRole('button', { name: /^Edit / }).nth(1)).toHaveAccessibleName(
    last.replace('Reorder', 'Edit'),
  );
});
