import { expect, test as base } from '@playwright/test';

export { expect };

/** Playwright's own `test`, which also fails on an error that the page didn't catch. */
export const test = base.extend<{ pageErrors: string[]; consoleErrors: string[] }>({
  /** Empty it in a test that provokes one. */
  pageErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
      await use(errors);
      expect(errors, 'errors that the page did not catch').toEqual([]);
    },
    { auto: true },
  ],
  /** What the page has logged as an error; shown when the test fails. */
  consoleErrors: [
    async ({ page }, use, info) => {
      const errors: string[] = [];
      page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
      await use(errors);
      if (info.status !== info.expectedStatus && errors.length > 0) {
        console.log(`The page logged:\n${errors.join('\n')}`);
      }
    },
    { auto: true },
  ],
});
