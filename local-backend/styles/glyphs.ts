import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';

import fontnik from 'fontnik';

import { remembered } from '../remembered';

const require = createRequire(import.meta.url);

/** The vendor's fonts aren't free to use: every stack gets one of the app's own. */
const fonts: [RegExp, string][] = [
  [/rubik/i, 'rubik/500Medium/Rubik_500Medium.ttf'],
  [/semibold/i, 'figtree/600SemiBold/Figtree_600SemiBold.ttf'],
  [/bold/i, 'figtree/700Bold/Figtree_700Bold.ttf'],
  [/italic/i, 'figtree/500Medium_Italic/Figtree_500Medium_Italic.ttf'],
  [/medium/i, 'figtree/500Medium/Figtree_500Medium.ttf'],
  [/./, 'figtree/400Regular/Figtree_400Regular.ttf'],
];

const draw = remembered(200, async (file: string, start: number) => {
  const font = await readFile(require.resolve(`@expo-google-fonts/${file}`));
  return new Promise<Buffer>((resolve, reject) => {
    fontnik.range({ font, start, end: start + 255 }, (error, data) =>
      error ? reject(error) : resolve(data),
    );
  });
});

/** 256 letters of a font stack such as "DIN Pro Medium,Arial Unicode MS Regular", from `start` on. */
export const glyphs = (stack: string, start: number): Promise<Buffer> =>
  draw(fonts.find(([pattern]) => pattern.test(stack.split(',')[0]!))![1], start);
