import { chromium, type BrowserContextOptions } from '@playwright/test';

import config from '../playwright.config';

/** A browser as in the end-to-end tests; each page it opens is a phone that was never used. */
export const openBrowser = async () => {
  const { hasTouch, launchOptions, viewport } = config.use ?? {};
  const browser = await chromium.launch(launchOptions);
  return {
    close: () => browser.close(),
    newPhone: async (options: BrowserContextOptions = {}) => {
      const context = await browser.newContext({ baseURL: process.env.APP, hasTouch, viewport, ...options });
      // tsx names functions by a helper of its own, also in those that run in the page.
      await context.addInitScript('globalThis.__name = (named) => named');
      return context.newPage();
    },
  };
};
