import type { Page } from '@playwright/test';

/** Pictures of the screen in both schemes, under dist/pictures/. */
export const picture = async (page: Page, name: string) => {
  for (const colorScheme of ['dark', 'light'] as const) {
    await page.emulateMedia({ colorScheme });
    await page.waitForTimeout(300); // colours fade over
    await page.screenshot({ path: `dist/pictures/${name}-${colorScheme}.png` });
  }
};
