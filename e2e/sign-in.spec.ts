import type { Page } from '@playwright/test';

import { submitLogIn } from './support/accounts';
import { openApp, paddler } from './support/openApp';
import { expect, test } from './support/test';

/** The tabs are there, perhaps under the questions that new users get first. */
const expectToBeIn = (page: Page) => expect(page.getByTestId('TAB.MapNavigator')).toBeAttached();
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

test('a new user signs up, after a hint for each field that is wrong', async ({ page }) => {
  await openApp(page, { signedInAs: null });
  await expect(heading(page, 'Create your account')).toBeVisible();
  await page.getByPlaceholder('Email').fill('bob');
  await page.keyboard.press('Enter');
  await expect(page.getByPlaceholder('Password')).toBeFocused();
  await page.keyboard.type('1234567');
  await page.getByRole('button', { name: 'Sign Up' }).click();
  await expect(page.getByText('Invalid email format')).toBeVisible();
  await expect(page.getByText('Password must be at least 8 characters')).toBeVisible();

  await page.getByPlaceholder('Email').fill(`bob-${Date.now()}@tandrel.example `);
  await page.getByPlaceholder('Password').fill('12345678');
  await page.getByRole('button', { name: 'Sign Up' }).click();
  await expectToBeIn(page);
});

test('who signs up again is logged in, or sent to the log-in', async ({ page }) => {
  await openApp(page, { signedInAs: null });
  await page.getByPlaceholder('Email').fill(paddler.email);
  await page.getByPlaceholder('Password').fill('another password');
  await page.getByRole('button', { name: 'Sign Up' }).click();
  await expect(page.getByText('An account with this email already exists.')).toBeVisible();
  await page.getByRole('link', { name: 'Log in instead' }).press('Enter');
  await expect(heading(page, 'Welcome back')).toBeVisible();
  await page.goBack();

  await page.getByPlaceholder('Password').fill(paddler.password);
  await page.keyboard.press('Enter');
  await expectToBeIn(page);
});

test('a log-in fails with a wrong password and without a connection, and then works', async ({
  page,
  context,
}) => {
  await openApp(page, { signedInAs: null });
  await page.getByRole('link', { name: 'Already have an account?' }).click();
  await submitLogIn(page, { ...paddler, password: 'wrong' });
  await expect(page.getByText('Invalid email/password combination')).toBeVisible();
  await context.setOffline(true);
  await submitLogIn(page, paddler);
  await expect(page.getByText('Could not connect to internet.')).toBeVisible();
  await context.setOffline(false);

  const password = page.getByTestId('LOGIN.PASSWORD_INPUT');
  await expect(password).toHaveAttribute('type', 'password');
  await page.getByRole('button', { name: 'Toggle password visibility' }).click();
  await expect(password).not.toHaveAttribute('type', 'password');
  await page.getByRole('button', { name: 'Login' }).click();
  await expectToBeIn(page);
  await page.reload();
  await expectToBeIn(page);
});

test('a forgotten password gets a mail, and the log-in is back', async ({ page }) => {
  await openApp(page, { signedInAs: null });
  await page.getByRole('link', { name: 'Already have an account?' }).click();
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  const email = page.getByPlaceholder('Email').last();
  await email.fill('nobody@tandrel.example');
  await page.getByRole('button', { name: 'Reset Password' }).click();
  await expect(page.getByText('Invalid Email')).toBeVisible();
  await email.fill(paddler.email);
  await email.press('Enter');
  await expect(page.getByText('Email sent successfully!')).toBeVisible();
  await expect(heading(page, 'Welcome back')).toBeVisible();
});

test('a Google account signs in through the hosted page', async ({ page }) => {
  await openApp(page, { signedInAs: null });
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await (await popup).getByRole('button').first().click();
  await expectToBeIn(page);
});
