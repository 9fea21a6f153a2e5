import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** What would stop somebody who uses a screen reader or a keyboard. */
const accessibilityFaults = async (page: Page) => {
  const { violations } = await new AxeBuilder({ page })
    .options({ resultTypes: ['violations'] })
    .setLegacyMode() // in the page itself: it has no frames
    .analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes.map(
        ({ html, failureSummary }) =>
          `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)} ${failureSummary}`,
      ),
    );
};

/** Pictures of the screen in both schemes, under dist/pictures/. The test fails on what axe finds serious in them. */
export const picture = async (page: Page, name: string) => {
  for (const colorScheme of ['dark', 'light'] as const) {
    await page.emulateMedia({ colorScheme });
    await page.waitForTimeout(300); // colours fade over
    await page.screenshot({ path: `dist/pictures/${name}-${colorScheme}.png` });
    // What is still fading in has too little contrast for a moment.
    await expect
      .configure({ soft: true })
      .poll(() => accessibilityFaults(page), { message: `accessibility of ${name}, ${colorScheme}` })
      .toEqual([]);
  }
};
