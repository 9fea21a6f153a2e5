import type { Page } from '@playwright/test';

type Point = [x: number, y: number];

const nextFrame = (page: Page) => page.evaluate(() => new Promise(requestAnimationFrame));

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
