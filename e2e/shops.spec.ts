import type { Page } from '@playwright/test';

import { askBackend } from './support/accounts';
import { button } from './support/controls';
import { openApp } from './support/openApp';
import { picture } from './support/picture';
import { expect, test } from './support/test';

const text = (page: Page, words: string) => page.getByText(words, { exact: true }).filter({ visible: true });

/** Shops can't be made, so this test has one to itself, which starts without waters, address and reports. */
const owner = { email: 'sol@tandrel.example', password: 'river-time' };

test('an owner sets up the shop, publishes a report and deletes it', async ({ page }) => {
  await openApp(page, { path: '/saved', signedInAs: owner });
  await button(page, 'Shop dashboard: Drift & Dram').click();

  await button(page, 'Add your address').click();
  await page.getByLabel('Shop address').fill('123 Main St, Denver, CO');
  await picture(page, 'shop-profile');
  await button(page, 'Save changes').click();
  await expect(text(page, '123 Main St, Denver, CO')).toBeVisible();

  await button(page, 'Add waterbody').click();
  await page.getByRole('dialog').locator('input').fill('Madison River');
  await page.getByRole('dialog').getByText('Madison River', { exact: true }).first().click();
  await expect(button(page, 'Remove Madison River')).toBeVisible();

  await button(page, 'Add report').click();
  await expect(button(page, 'Publish Report')).toBeDisabled();
  await button(page, 'Select waterbody').click();
  await button(page, 'Select Madison River').click();
  await expect(page.getByText(/^[\d,]+ cfs$/)).toBeVisible();
  await button(page, 'Override water temperature').click();
  await page.getByRole('textbox', { name: 'Override water temperature' }).fill('51');
  await button(page, 'Save water temperature override').click();
  await expect(text(page, '51°F')).toBeVisible();
  await button(page, 'Crowding level 2').click();
  await button(page, 'Rating FAIR').click();
  await page.getByLabel('Report body').fill('Slow until noon.');
  await picture(page, 'shop-report-editor');
  await button(page, 'Publish Report').click();

  await button(page, 'Edit report on Madison River').click();
  await button(page, 'Delete report').click();
  await button(page, 'Delete').click();
  await expect(button(page, 'Add report')).toBeVisible();
  await expect(button(page, 'Edit report on Madison River')).toHaveCount(0);
});

test('an angler reads a report from the drawer of its shop, and returns to the shop', async ({ page }) => {
  const { shop } = await askBackend(page, '{ shop(id: 51) { name pointOfInterest { id } } }');
  await openApp(page, { path: `/poi/${shop.pointOfInterest.id}` });
  await button(page, 'Open report for Madison River').first().click();
  await expect(page.getByRole('heading', { name: 'Madison River' })).toBeVisible();
  await expect(text(page, 'Water temp')).toBeVisible();
  await picture(page, 'shop-report');

  await page.getByRole('link', { name: `View ${shop.name} profile` }).click();
  await expect(page.getByTestId('drawer')).toContainText('Waters covered');
});
