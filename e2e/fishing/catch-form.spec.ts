import type { Page } from '@playwright/test';

import { askBackend, createUser, signIn } from '../support/accounts';
import { drag } from '../support/drag';
import { openApp } from '../support/openApp';
import { choosePhotos, fishPhoto } from '../support/photos';
import { picture } from '../support/picture';
import { expect, test } from '../support/test';

const madison: [number, number] = [-111.6532, 45.4758];
const trout = fishPhoto('trout.jpg', '2025:07:15 13:05:22', madison);

/** A new angler at "Add a New Entry". */
const startCatch = async (page: Page) => {
  const user = await createUser(page);
  const token = await signIn(page, user);
  await openApp(page, {
    path: '/journal',
    signedInAs: user,
    stored: { journalEmptyStateLearnMoreAutoShown: 'true' },
  });
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  await button('Add a journal entry').first().click();
  const query = '{ photos { uri river measuredLength estimatedSpecies location } }';
  return { button, catches: async () => (await askBackend(page, query, {}, token)).photos };
};

const uploaded = expect.stringMatching(/^http/);

test('a photo fills in the catch, which is saved without a signal and arrives with its picture', async ({
  page,
}) => {
  const { button, catches } = await startCatch(page);
  await choosePhotos(button('Add Photo(s)'), [trout]);
  await expect(button('Madison River')).toBeVisible();
  await expect(page.getByLabel('Water Flow')).not.toHaveValue('');
  await button('Scan Photo').click();
  await expect(page.getByText('Analyzing your fish...')).toBeVisible();
  await button('Beta').first().waitFor();

  await button(/^Length/).click();
  await page.getByRole('textbox', { name: 'Length' }).fill('12.4');
  await button('Save').dblclick(); // the second tap must not log the catch
  await expect(button('Length, 12.4 in')).toBeVisible();
  await picture(page, 'catch-form');

  await page.evaluate(() => tandrel.goOffline());
  await button('Log Journal Entry').click();
  await expect(page.getByText('Journal entry saved')).toBeVisible();
  await expect(page.getByText('Catch Details')).toBeHidden();
  await button(/Madison River/).click();
  await expect(button('Edit Journal Entry')).toBeVisible();
  await page.reload();
  await expect
    .poll(catches)
    .toMatchObject([
      { uri: uploaded, river: 'Madison River', measuredLength: 12.4, estimatedSpecies: expect.any(String) },
    ]);
});

test('of several photos, one without a position is placed under the cursor of a map that still loads', async ({
  page,
}) => {
  const { button, catches } = await startCatch(page);
  await choosePhotos(button('Add Photo(s)'), [trout, fishPhoto('bass.jpg', '2025:07:16 08:00:00')]);
  await expect(page.getByText('1 Species, 1 Lengths Identified.')).toBeVisible();
  await expect(page.getByText('1 Catches Missing Details')).toBeVisible();

  await expect(button(/Add Location/).locator('img')).toBeVisible();
  await button(/Add Location/).click();
  await expect(page.getByText('Drag to adjust your location')).toBeVisible();
  await expect(button('Save')).toBeEnabled();
  await page.route('**/v4/**', () => undefined); // no more pictures for the map
  await drag(page, 'finger', [300, 500], [60, 300]);
  const longitude = await page.evaluate(() => window.__map!.getCenter().lng);
  await button('Save').click();
  await button('Update Journal Entry').click();
  await button('Log 2 Catches').click();
  const logged = { uri: uploaded, location: expect.stringContaining('POINT') };
  await expect.poll(catches).toMatchObject([logged, logged]);
  expect(JSON.stringify(await catches())).toContain(`POINT(${String(longitude).slice(0, 9)}`);
});
