import type { Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** A link reaches the running app: `openLink(page, 'saved/routes')`. */
export const openLink = (page: Page, path: string) =>
  page.evaluate((url) => tandrel.openLink(url), `tandrel://${path}`);
