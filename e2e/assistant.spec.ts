import { createUser } from './support/accounts';
import { openApp } from './support/openApp';
import { picture } from './support/picture';
import { expect, test } from './support/test';

test('the assistant answers with its sources and places, keeps the conversation, and leads to the map', async ({
  page,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
  await openApp(page, { path: '/chatbot', signedInAs: await createUser(page) });
  await page.getByPlaceholder('Ask anything').fill('How is the Madison River today?');
  await picture(page, 'assistant-home');
  await press('Send');
  await expect(page.getByText('Paddling tip:')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Madison River' }).first()).toBeVisible({ timeout: 30_000 });
  await picture(page, 'assistant-answer');

  await press('Sources');
  await expect(page.getByText('How to read a river gauge')).toBeVisible();
  await picture(page, 'assistant-sources');
  await press('Go back.');
  await press('Places');
  await expect(page.getByText('Points of Interest')).toBeVisible();
  await picture(page, 'assistant-places');
  await press('Go back.');

  await press('Not helpful');
  await page.getByRole('radio', { name: 'Too Short' }).click();
  await picture(page, 'assistant-feedback');
  await press('Submit Feedback');
  await expect(page.getByText('Thank you!')).toBeVisible();
  await press('OK');

  await press('Go back.');
  await press('Chat history');
  await expect(page.getByText('just now')).toBeVisible();
  await picture(page, 'assistant-history');
  await press(/How is the Madison River today/);
  await page.getByRole('link', { name: 'Madison River' }).first().click();
  await expect(page.getByTestId('drawer')).toContainText('Madison River');
});
