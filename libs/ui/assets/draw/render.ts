import { readFileSync } from 'node:fs';

import { chromium, type Page } from '@playwright/test';
import { applyPalette, GIFEncoder, quantize } from 'gifenc';
import { PNG } from 'pngjs';

import type { Drawing } from './svg';

const modules = new URL('../../../../node_modules/', import.meta.url);
const fonts = [
  [
    'Signs',
    400,
    '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf',
  ],
  ['Rubik', 500, '@expo-google-fonts/rubik/500Medium/Rubik_500Medium.ttf'],
  ['Rubik', 600, '@expo-google-fonts/rubik/600SemiBold/Rubik_600SemiBold.ttf'],
  ['Rubik', 700, '@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf'],
] as const;

const fontFace = ([family, weight, file]: (typeof fonts)[number]) => {
  const data = readFileSync(new URL(file, modules), 'base64');
  return `@font-face{font-family:${family};font-weight:${weight};src:url(data:font/ttf;base64,${data})}`;
};

export const openPage = async () => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH || undefined });
  const page = await browser.newPage();
  await page.setContent(
    `<style>${fonts.map(fontFace).join('')}body{margin:0}svg{display:block}</style><main></main>`,
  );
  await page.evaluate(() => Promise.all([...document.fonts].map((font) => font.load())));
  return page;
};

/** The picture as the bytes of a PNG, or of a JPEG if the file is to be one. */
export const render = async (page: Page, { width, height, body }: Drawing, file = '.png') => {
  const jpeg = /\.jpe?g$/.test(file);
  await page.setViewportSize({ width, height });
  await page.evaluate(
    (svg) => void (document.querySelector('main')!.innerHTML = svg),
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${body}</svg>`,
  );
  if (jpeg) return page.screenshot({ type: 'jpeg', quality: 80 });
  const png = PNG.sync.read(await page.screenshot({ omitBackground: true }));
  return PNG.sync.write(png, { deflateLevel: 9, deflateStrategy: 0 });
};

/** An endless loop of the frames. */
export const animate = async (page: Page, frames: Drawing[], delay: number) => {
  const gif = GIFEncoder();
  for (const frame of frames) {
    const { data, width, height } = PNG.sync.read(await render(page, frame));
    const colors = quantize(data, 128);
    gif.writeFrame(applyPalette(data, colors), width, height, { palette: colors, delay });
  }
  gif.finish();
  return gif.bytes();
};
