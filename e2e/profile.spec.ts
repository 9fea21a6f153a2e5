import { askBackend, createUser, signIn } from './support/accounts';
import { button } from './support/controls';
import { openApp, paddler } from './support/openApp';
import { picture } from './support/picture';
import { expect, test } from './support/test';

test('a new user fills in their profile, and decides what others see of it', async ({ page }) => {
  const user = await createUser(page);
  await openApp(page, { path: '/saved', signedInAs: user });
  await button(page, 'Add a bio').click();
  await expect(page.getByRole('textbox', { name: 'Bio' })).toBeFocused();
  await page.keyboard.type('Eddies first.');
  await page.getByRole('checkbox', { name: 'Canoeist', exact: true }).click();
  await button(page, 'Select home region').click();
  await page.getByLabel('Search regions').fill('wales');
  await button(page, 'Wales').click();

  // Save is pressed while the picture is still on its way.
  let letThrough!: () => void;
  const held = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route('**/*', async (route) => {
    if (route.request().method() === 'PUT') await held;
    await route.continue();
  });
  const choosing = page.waitForEvent('filechooser');
  await button(page, 'Change profile photo').click();
  await (await choosing).setFiles('assets/tandrel/icon.png');
  await button(page, /^(Done|Choose|Use photo)$/).click();
  await expect(button(page, 'Change profile photo')).toHaveAttribute('aria-busy', 'true');
  await button(page, 'Save profile').click();
  letThrough();
  await expect(page.getByText('Profile updated')).toBeVisible();

  await page.reload();
  for (const text of ['Eddies first.', 'Wales', 'Canoeist']) await expect(page.getByText(text)).toBeVisible();
  await expect(button(page, 'View profile photo')).toBeVisible();
  await picture(page, 'profile');

  const { uuid } = (await askBackend(page, '{ appUser { uuid } }', {}, await signIn(page, user))).appUser;
  const other = await signIn(page, paddler);
  const bioSeenByOther = async () =>
    (await askBackend(page, `{ publicProfile(uuid: "${uuid}") { bio } }`, {}, other)).publicProfile.bio;
  await button(page, 'Profile Visibility settings').click();
  expect(await bioSeenByOther()).toBeNull();
  await page.getByLabel('Show bio on profile').click();
  await expect.poll(bioSeenByOther).toBe('Eddies first.');
  await page.getByLabel('Show bio on profile').click();
  await expect.poll(bioSeenByOther).toBeNull();
});

test('units and theme outlast a restart, and a deleted account is gone', async ({ page }) => {
  const user = await createUser(page);
  await openApp(page, { path: '/saved', signedInAs: user });
  await button(page, 'Settings').click();
  await page.getByLabel('Metric units').click();
  await button(page, /^Theme/).click();
  await page.getByRole('radio', { name: 'Dark' }).click();
  await expect(button(page, 'Theme Dark')).toBeVisible();
  await page.reload();
  await expect(button(page, 'Theme Dark')).toBeVisible();
  await expect(page.getByTestId('units-toggle')).toContainText('Metric');

  await button(page, /^Recent Waters/).click();
  await button(page, 'Yes').click();
  await expect(page.getByText('Recent Waters Cleared!')).toBeVisible();

  await button(page, 'Delete Account').click();
  await expect(button(page, 'Contact Support')).toBeVisible();
  await button(page, 'Delete Account').click();
  await button(page, 'Delete').click();
  await expect(page.getByText('Create your account')).toBeVisible();
  expect(await signIn(page, user).catch(() => null)).toBeNull();
});
