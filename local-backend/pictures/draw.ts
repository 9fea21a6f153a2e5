import { createRequire } from 'node:module';

import { Resvg } from '@resvg/resvg-js';

const require = createRequire(import.meta.url);
const fontFiles = [
  'figtree/500Medium/Figtree_500Medium.ttf',
  'figtree/500Medium_Italic/Figtree_500Medium_Italic.ttf',
  'figtree/700Bold/Figtree_700Bold.ttf',
].map((file) => require.resolve(`@expo-google-fonts/${file}`));

/** A PNG of an SVG's content; `ratio` is the number of pixels for each of its units. */
export const draw = (width: number, height: number, content: string, ratio = 1): Buffer =>
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`,
    {
      fitTo: { mode: 'zoom', value: ratio },
      font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Figtree' },
    },
  )
    .render()
    .asPng();
