import type { Page } from '@playwright/test';

import { median, ms } from './figures';

/** The length of each frame while a finger drags the map to and fro. */
export const framesOfPan = async (page: Page) => {
  await page.evaluate(() => {
    const frames: number[] = [];
    Object.assign(window, { frames });
    let last = performance.now();
    const next = (now: number) => {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
  });
  await page.mouse.move(195, 500);
  await page.mouse.down();
  for (let step = 0; step <= 180; step += 1) {
    const angle = (step / 180) * 4 * Math.PI;
    await page.mouse.move(195 + 150 * Math.sin(angle), 500 - 250 * Math.sin(angle / 2) ** 2);
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
  return page.evaluate(() => (window as unknown as { frames: number[] }).frames.slice(1));
};

export const describeFrames = (frames: number[]) =>
  `${ms(median(frames))} in the middle, ${ms(Math.max(...frames))} the longest, ${frames.filter((frame) => frame > 100).length} of ${frames.length} over 100 ms`;
