import type { Page } from '@playwright/test';

import { createUser } from './support/accounts';
import { openApp } from './support/openApp';
import { expect, test } from './support/test';

/** As a new user whose app starts for the second time. */
const openOnSecondStart = async (page: Page) => {
  await openApp(page, {
    signedInAs: await createUser(page),
    stored: { sessionCount: '1' },
    phone: { permissions: { notifications: 'granted', location: 'granted' } },
  });
  await expect(page.getByRole('heading', { name: 'Set up your profile' })).toBeVisible();
};
const goOn = (page: Page) => page.getByRole('button', { name: 'Continue with profile setup' });

test('a new user tells who they are, and is not asked again', async ({ page }) => {
  await openOnSecondStart(page);
  await expect(goOn(page)).toBeDisabled();
  await page.getByLabel('First name').fill(' Ada ');
  await page.getByLabel('Last name').fill('Rivers');

  const choosing = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Add profile photo' }).click();
  await (await choosing).setFiles('assets/tandrel/icon.png');
  const sent = page.waitForResponse((response) => response.request().method() === 'PUT');
  await page.getByRole('button', { name: /^(Done|Choose|Use photo)$/ }).click();
  expect((await sent).ok()).toBe(true);

  await page.getByRole('button', { name: 'Select home region' }).click();
  await page.getByLabel('Search regions').fill(' WALES');
  await expect(page.getByRole('button', { name: 'New South Wales' })).toBeVisible();
  await page.getByRole('button', { name: 'Wales', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Canoeist', exact: true }).click();

  const saved = page.waitForRequest((request) => !!request.postData()?.includes('updateUserProfile'));
  await goOn(page).click();
  expect((await saved).postDataJSON().variables).toMatchObject({
    firstName: 'Ada',
    lastName: 'Rivers',
    homeRegion: 'UK-WLS',
    paddleTypes: ['canoe'],
    avatarUrl: expect.stringContaining('http'),
  });
  await expect(page.getByTestId('TAB.MapNavigator')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('TAB.MapNavigator')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Set up your profile' })).toBeHidden();
});

test('without a connection the app opens all the same, and says what was lost', async ({ page }) => {
  await openOnSecondStart(page);
  await page.getByLabel('First name').fill('Ada');
  await page.getByLabel('Last name').fill('Rivers');
  await page.evaluate(() => tandrel.goOffline());
  await goOn(page).click();
  await expect(page.getByText('Your profile could not be saved.')).toBeVisible();
  await expect(page.getByTestId('TAB.MapNavigator')).toBeVisible();
});
