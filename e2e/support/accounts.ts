import type { Page } from '@playwright/test';

export interface Credentials {
  email: string;
  password: string;
}

/** What the backend answers, past the app. */
export const askBackend = async (page: Page, query: string, variables = {}, authorization = '') => {
  const response = await page.request.post('/api', {
    data: { query, variables },
    headers: { authorization },
  });
  return (await response.json()).data;
};

/** The token of a new session. */
export const signIn = async (page: Page, user: Credentials): Promise<string> => {
  const query =
    'mutation ($email: String!, $password: String!) { login(email: $email, password: $password) }';
  return (await askBackend(page, query, user)).login;
};

/** Somebody who has nothing yet, and whom no other test knows. */
export const createUser = async (page: Page): Promise<Credentials> => {
  const user = { email: `ada-${crypto.randomUUID()}@tandrel.example`, password: 'river-time' };
  const query =
    'mutation ($email: String!, $password: String!) { createNewUser(email: $email, password: $password) }';
  await askBackend(page, query, user);
  return user;
};

/** The same with a name, which comments and posts need. */
export const createNamedUser = async (page: Page, firstName = 'Ada') => {
  const user = await createUser(page);
  const token = await signIn(page, user);
  const { appUser } = await askBackend(page, '{ appUser { id } }', {}, token);
  const query =
    'mutation ($id: Int!, $firstName: String) { updateUserProfile(id: $id, firstName: $firstName, lastName: "Rivers") { __typename } }';
  await askBackend(page, query, { id: Number(appUser.id), firstName }, token);
  return user;
};

/** Fills in the log-in screen, and sends it. */
export const submitLogIn = async (page: Page, { email, password }: Credentials) => {
  await page.getByTestId('LOGIN.EMAIL_INPUT').fill(email);
  await page.getByTestId('LOGIN.PASSWORD_INPUT').fill(password);
  await page.keyboard.press('Enter');
};
