import type { Page } from '@playwright/test';

import { askBackend, createUser, signIn } from '../support/accounts';
import { button, openLink } from '../support/controls';
import { openApp } from '../support/openApp';
import { picture } from '../support/picture';
import { expect, test } from '../support/test';

const text = (page: Page, shown: string | RegExp) =>
  page.getByText(shown, { exact: true }).filter({ visible: true });

test('a new journal introduces itself once; its catch is filtered, favoured and deleted', async ({
  page,
}) => {
  const angler = await createUser(page);
  await openApp(page, { path: '/journal', signedInAs: angler });
  await expect(button(page, 'Show Me More')).toBeVisible();
  await button(page, 'Close carousel').click();
  await expect(text(page, 'My Journal')).toBeVisible();
  await picture(page, 'catches-empty');

  const { createPhoto } = await askBackend(
    page,
    'mutation { createPhoto(species: "Carp", dateObject: "2020-03-05T12:00:00Z") { uuid } }',
    {},
    await signIn(page, angler),
  );
  await page.goto('/map');
  await page.getByTestId('TAB.Journal').click();
  await button(page, 'Open Filters').click();
  await page.getByRole('radio', { name: 'Last 7 days' }).click();
  await button(page, 'Close').click();
  await expect(text(page, 'No catches match these filters.')).toBeVisible();
  await button(page, 'Open Filters').click();
  await button(page, 'Clear').click();
  await button(page, 'Close').click();
  await expect(button(page, /Carp/)).toBeVisible();

  // As the link that is shared with its picture.
  await page.evaluate((uuid) => tandrel.openLink(`quillmereapp://journal/${uuid}`), createPhoto.uuid);
  const more = page.getByTestId('PHOTO_DETAIL.MORE_BUTTON');
  await more.click();
  await button(page, 'Favorite entry.').click();
  await more.click();
  await expect(button(page, 'Unfavorite entry.')).toBeVisible();
  await picture(page, 'catches-actions');
  await button(page, 'Delete entry.').click();
  await button(page, 'Delete').click();
  await expect(text(page, 'Journal entry deleted')).toBeVisible();
  await expect(text(page, 'My Journal')).toBeVisible();
});

test('a catch shows its charts, its photo and its place on the map', async ({ page }) => {
  await openApp(page, { path: '/journal' });
  await expect(text(page, /^\d+ trips \/ \d+ catches$/)).toBeVisible();
  await picture(page, 'catches-list');
  await button(page, /Brown Trout \+ Madison River/)
    .first()
    .click();
  await expect(page.getByRole('img', { name: /^Chart of the last 7 days/ })).toBeVisible();
  await picture(page, 'catches-detail');
  await button(page, 'CFS').click();
  await expect(text(page, 'No Data')).toBeVisible();

  await button(page, 'View journal entry photo full screen').click();
  await button(page, 'Go back.').click();
  await button(page, 'Open in Map').click();
  await expect(text(page, /^Journal Entry • /)).toBeVisible();
  await expect(button(page, 'Measure distance from this journal entry')).toBeVisible();
  await picture(page, 'catches-drawer');
});

test('the insights lead down to a catch, and the stream flow keeps to one water', async ({ page }) => {
  await openApp(page, { path: '/journal' });
  await button(page, /^Journal Insights/).click();
  await expect(text(page, 'Your most productive month is March')).toBeVisible();
  await picture(page, 'insights');
  await button(page, 'Fish Caught Over Time').click();
  await button(page, /^March/).click();
  await expect(text(page, 'Most productive Week')).toBeVisible();
  await picture(page, 'insights-month');
  await button(page, /River/).first().click();
  await button(page, 'Close').click();
  await button(page, /Back|back/).click();

  const turn = async (key: string, times: number) => {
    for (let turns = 0; turns < times; turns++) await page.getByTestId('pager').press(key);
  };
  const addWater = async (chip: string, water: string) => {
    await button(page, chip).click();
    await button(page, water).last().click();
    await button(page, 'Close').last().click();
  };
  await turn('ArrowRight', 7);
  await button(page, /^Madison River/).click();
  await page.getByRole('tab', { name: 'Flow (CFS)' }).click();
  await picture(page, 'insights-flow');
  await addWater('Madison River', 'Gallatin River');
  await expect(text(page, 'Choose a Body of Water')).toBeVisible();
  await expect(button(page, /^Yellowstone River \d/)).toBeVisible();

  await button(page, /^Madison River \d/).click();
  await turn('ArrowLeft', 1);
  await addWater('Madison River', 'Gallatin River');

  await button(page, '2 Water Bodies').click();
  const choice = button(page, 'Gallatin River').last();
  await choice.click();
  await openLink(page, 'saved');
  await expect(choice).toBeHidden();
});
