import type { Page } from '@playwright/test';

import { askBackend, createUser, signIn, submitLogIn } from './support/accounts';
import { openApp, paddler } from './support/openApp';
import { expect, test } from './support/test';

const drawer = (page: Page) => page.getByTestId('drawer').last();
const tab = (page: Page, name: string) => page.getByTestId(`TAB.${name}`);

/** A link reaches the running app. */
const follow = async (page: Page, link: string) => {
  await tab(page, 'Journal').waitFor();
  await page.evaluate((url) => window.tandrel.openLink(url), link);
};

const logIn = async (page: Page, user: typeof paddler) => {
  await page.getByText('Log in', { exact: true }).click();
  await submitLogIn(page, user);
};

test('a link opens its tab, water or place, and says so when there is none', async ({ page }) => {
  await openApp(page, { phone: { initialLink: 'tandrel://waterbody/1' } });
  await expect(drawer(page)).toContainText('Madison River');

  await follow(page, 'tandrel://journal');
  await expect(page.getByRole('heading', { name: 'Journal' })).toBeVisible();
  await follow(page, 'https://links.tandrel.example/share?deeplink=poi/1&utm_source=friend');
  await expect(drawer(page)).toContainText('Kingfisher Access');

  await follow(page, 'tandrel://poi/987654');
  await expect(page.getByText('There was an error loading this point of interest.')).toBeVisible();
});

test('a link closes what lies over the map, and offline opens what the phone knows', async ({ page }) => {
  await openApp(page, { phone: { initialLink: 'tandrel://waterbody/1' } });
  await expect(drawer(page)).toContainText('Madison River');
  await drawer(page).getByRole('button', { name: 'Close Drawer' }).click();
  const search = page.getByLabel('Open search.');
  for (const link of ['tandrel://map?resetDrawers=true', 'tandrel://poi/1']) {
    await search.click();
    await expect(search).toBeHidden();
    await follow(page, link);
    await expect(search).toBeVisible();
  }
  await expect(drawer(page)).toContainText('Kingfisher Access');
  await expect(search).toHaveCount(1);

  await page.evaluate(() => window.tandrel.goOffline());
  await follow(page, 'tandrel://flowsite/987654');
  await expect(page.getByText("You're offline. Open the link again")).toBeVisible();
  await follow(page, 'tandrel://waterbody/1');
  await expect(drawer(page)).not.toContainText('Kingfisher Access');
  await expect(drawer(page)).toContainText('Madison River');
});

test('a link waits for its user to sign in and take the first steps', async ({ page }) => {
  await openApp(page, { path: '/saved', signedInAs: null, phone: { initialLink: 'tandrel://waterbody/1' } });
  await logIn(page, paddler);
  await page.getByRole('button', { name: 'Continue', exact: true }).waitFor();
  await page.goBack();
  await expect(drawer(page)).toContainText('Madison River');
});

test('a link that starts the app lies over the form that was begun before, which is open again', async ({
  page,
}) => {
  await openApp(page, { signedInAs: await createUser(page) });
  await follow(page, 'tandrel://map?openCreateWaypoint=true');
  await drawer(page).getByLabel('Name').fill('Camp');
  await follow(page, 'tandrel://saved');
  await expect(drawer(page)).toBeHidden();
  await page.evaluate(() => window.tandrel.leaveApp());
  await page.addInitScript(() => void (globalThis.tandrelStart = { initialLink: 'tandrel://settings' }));
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
  await tab(page, 'MapNavigator').click();
  await expect(drawer(page).getByLabel('Name')).toHaveValue('Camp');
});

test('what others share becomes a copy, once', async ({ page }) => {
  await openApp(page, { signedInAs: await createUser(page) });
  const link = 'tandrel://waypoint/00000011-0000-4000-a000-000000000001';
  await follow(page, link);
  const question = page.getByRole('dialog', { name: 'Someone Shared Their Waypoint With You' });
  await question.getByRole('button', { name: 'Decline' }).click();
  await expect(question).toBeHidden();

  await follow(page, link.replace('0001', '0002'));
  await question.getByRole('button', { name: 'Accept' }).click();
  await expect(question).toBeHidden();
});

test('links ask the user, and open the support chat', async ({ page }) => {
  await openApp(page, { phone: { initialLink: 'tandrel://notifications' } });
  const explainer = page.getByRole('dialog', { name: 'Allow Notifications' });
  await explainer.getByRole('button', { name: 'Maybe Later' }).click();
  await expect(explainer).toBeHidden();
  await follow(page, 'tandrel://intercom');
  await expect(page.getByRole('dialog', { name: 'Chat with us' })).toBeVisible();
});

test('the browser goes back within the app, but never into the last session', async ({ page }) => {
  await openApp(page);
  await tab(page, 'Journal').click();
  await expect(page).toHaveURL('/journal');
  await page.goBack();
  await expect(page).toHaveURL('/map');

  // The feed has no address of its own, and a reload forgets what was beneath the assistant.
  await tab(page, 'Community').click();
  await follow(page, 'tandrel://chatbot');
  await expect(page).toHaveURL('/chatbot');
  await page.reload();
  await expect(page.getByRole('button', { name: 'Chat history' })).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'MapNavigator')).toBeVisible();

  await follow(page, 'tandrel://settings');
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByText('Create your account')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Create your account')).toBeVisible();
  await expect(tab(page, 'Journal')).toBeHidden();

  await logIn(page, { ...paddler, email: 'maya@tandrel.example' });
  await follow(page, 'tandrel://saved');
  await expect(page.getByText('Maya Lindqvist')).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'MapNavigator')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(paddler.email).or(page.getByText('Robin Waters'))).toBeHidden();
});

test('all comments on a water are a screen of their own, where the user deletes theirs', async ({ page }) => {
  const ann = await createUser(page);
  const write = 'mutation ($uuid: ID!) { createComment(uuid: $uuid, comment: "Clear", waterId: 1) { uuid } }';
  await askBackend(page, write, { uuid: crypto.randomUUID() }, await signIn(page, ann));
  await openApp(page, {
    signedInAs: ann,
    phone: {
      initialLink: 'tandrel://waterbody/1',
      permissions: { notifications: 'granted', location: 'granted' },
    },
  });
  await page.getByText(/More Comments/).click();
  await expect(page.getByRole('heading', { name: 'Comments on Madison River' })).toBeVisible();
  await expect(drawer(page)).toBeHidden();
  const own = page.getByText('Clear', { exact: true }).filter({ visible: true });
  await expect(own).toBeVisible();
  await page.getByRole('button', { name: 'Comment options' }).first().click();
  await page.getByRole('button', { name: 'Delete Comment' }).click();
  await expect(page.getByText('Comment deleted successfully!')).toBeVisible();
  await expect(own).toBeHidden();
  await page.goBack();
  await expect(drawer(page)).toContainText('Madison River');
});

test('a shared water opens from the link that its friends get', async ({ page }) => {
  await page.addInitScript(() => Object.assign(navigator, { share: undefined }));
  await openApp(page, { phone: { initialLink: 'tandrel://waterbody/1' } });
  await drawer(page).getByRole('button', { name: 'Share' }).click();
  const message = page.getByText('Check out this river with Tandrel: Madison River');
  const link = /tandrel:\/\/\S+/.exec((await message.textContent()) ?? '')![0];
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await drawer(page).getByRole('button', { name: 'Close Drawer' }).click();
  await expect(drawer(page)).toBeHidden();
  await follow(page, link);
  await expect(drawer(page)).toContainText('Madison River');
});
