import type { Page } from '@playwright/test';

/**
 * From the lift of the finger to the end of the first frame for which the expression is true, by the page's clock: the
 * test tool needs time of its own, and more in a busy page. To be called before the tap; answers after it.
 */
export const watchTap = async (page: Page, isDrawn: string) => {
  await page.evaluate(`void (globalThis.untilDrawn = new Promise((resolve) => {
    addEventListener('pointerup', ({ timeStamp }) => {
      const look = () => ${isDrawn}
        ? setTimeout(() => resolve(performance.now() - timeStamp))
        : requestAnimationFrame(look);
      requestAnimationFrame(look);
    }, { capture: true, once: true });
  }))`);
  return () => page.evaluate<number>('untilDrawn');
};

/** Whether a label or a text with these words is drawn, with nothing above it. It may lie beyond the screen's edge. */
export const shows = (words: string) =>
  `[...document.querySelectorAll('[aria-label], [dir=auto]')].some((each) => {
    if (!(each.ariaLabel ?? each.textContent).includes(${JSON.stringify(words)})) return false;
    const { x, y, width, height } = each.getBoundingClientRect();
    const top = document.elementFromPoint(x + width / 2, y + height / 2);
    return !top || each.contains(top);
  })`;
