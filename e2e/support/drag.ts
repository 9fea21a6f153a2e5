import type { Locator, Page } from '@playwright/test';

type Point = [x: number, y: number];

const nextFrame = (page: Page) => page.evaluate(() => new Promise(requestAnimationFrame));

/** Where something lies that has moved no more for a third of a second: a drawer is measured while it opens. */
export const restingPlace = (locator: Locator) =>
  locator.evaluate(async (element) => {
    let place = element.getBoundingClientRect();
    for (let still = 0; still < 20; still += 1) {
      await new Promise(requestAnimationFrame);
      const now = element.getBoundingClientRect();
      if (now.x !== place.x || now.y !== place.y) still = 0;
      place = now;
    }
    return { x: place.x, y: place.y };
  });

/** A mouse or a finger: what presses, moves and lets go. */
const pointers = {
  mouse: async (page: Page) => ({
    press: async (...point: Point) => {
      await page.mouse.move(...point);
      await page.mouse.down();
    },
    move: (...point: Point) => page.mouse.move(...point),
    release: () => page.mouse.up(),
  }),
  finger: async (page: Page) => {
    const browser = await page.context().newCDPSession(page);
    const send = (
      type: 'touchStart' | 'touchMove' | 'touchEnd',
      ...touchPoints: { x: number; y: number }[]
    ) => browser.send('Input.dispatchTouchEvent', { type, touchPoints });
    return {
      press: (x: number, y: number) => send('touchStart', { x, y }),
      move: (x: number, y: number) => send('touchMove', { x, y }),
      release: () => send('touchEnd'),
    };
  },
};

/** Drags with a pause before it lets go, so that it is no fling. */
export const drag = async (page: Page, by: keyof typeof pointers, from: Point, to: Point) => {
  const pointer = await pointers[by](page);
  await pointer.press(...from);
  for (let step = 1; step <= 20; step += 1) {
    const share = Math.min(step / 12, 1);
    await pointer.move(from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share + (step % 2));
    await nextFrame(page);
  }
  await pointer.release();
};
