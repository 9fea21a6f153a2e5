import { readFileSync } from 'node:fs';

import type { Locator } from '@playwright/test';

const fish = 'libs/ui/assets/src/images/src/fmt/fmt-good-example.jpg';

const words = (...values: number[]) => {
  const bytes = Buffer.alloc(4 * values.length);
  values.forEach((value, index) => bytes.writeUInt32BE(value, 4 * index));
  return bytes;
};

/** A directory of tags, each as its number, its type, how many values it has, and these or their place. */
const directory = (tags: [number, number, number, number][]) =>
  Buffer.concat([
    Buffer.from([0, tags.length]),
    ...tags.map(([tag, type, count, value]) => words(tag * 0x10000 + type, count, value)),
    words(0),
  ]);

const degrees = (value: number) => words(Math.round(Math.abs(value) * 1e4), 1e4, 0, 1, 0, 1);
const letter = (text: string) => text.charCodeAt(0) * 0x1000000;

/** A fish as a camera saves it, with a time such as "2024:07:15 13:05:22" and a place in the north-west. */
export const fishPhoto = (name: string, time: string, [longitude, latitude] = [0, 0]) => {
  const tags = Buffer.concat([
    Buffer.from('Exif\0\0MM\0*'),
    words(8),
    directory([
      [0x0132, 2, 20, 38],
      [0x8825, 4, 1, 58],
    ]),
    Buffer.from(`${time}\0`),
    directory([
      [1, 2, 2, letter('N')],
      [2, 5, 3, 112],
      [3, 2, 2, letter('W')],
      [4, 5, 3, 136],
    ]),
    degrees(latitude),
    degrees(longitude),
  ]);
  const head = Buffer.from([0xff, 0xd8, 0xff, 0xe1, 0, tags.length + 2]);
  return {
    name,
    mimeType: 'image/jpeg',
    buffer: Buffer.concat([head, tags, readFileSync(fish).subarray(2)]),
  };
};

/** Presses the button, and answers the file chooser that it opens. */
export const choosePhotos = async (button: Locator, photos: ReturnType<typeof fishPhoto>[]) => {
  const choosing = button.page().waitForEvent('filechooser');
  await button.click();
  await (await choosing).setFiles(photos);
};
