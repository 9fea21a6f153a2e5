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
  await expect(page.getByRole('link', { name: 'Madison River' }).first()).toBeVisible();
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

test('a swipe deletes a conversation after a yes; after a no its row still opens', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await openApp(page, { path: '/chatbot', signedInAs: await createUser(page) });
  await page.getByPlaceholder('Ask anything').fill('Where can I paddle near me?');
  await press('Send');
  await expect(page.getByText('Submit feedback')).toBeVisible();
  await press('Go back.');
  await press('Chat history');

  const row = page.getByRole('button', { name: /Where can I paddle.*just now/ });
  const swipe = async () => {
    await row.hover();
    const { x, y, width, height } = (await row.boundingBox())!;
    await page.mouse.down();
    await page.mouse.move(x + width / 2 - 150, y + height / 2, { steps: 10 });
    await page.mouse.up();
  };
  await swipe();
  await press('Cancel');
  const conversation = page.getByPlaceholder('Ask follow up');
  // The row takes no press until it has slid back.
  await expect(async () => {
    if (!(await conversation.isVisible())) await row.click({ timeout: 2000 });
    await expect(conversation).toBeVisible({ timeout: 2000 });
  }).toPass();
  await press('Go back.');
  await swipe();
  await press('Delete');
  await expect(page.getByText('No Conversations Yet')).toBeVisible();
});
