import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { elementName, flatName } from './elementName';

const assets = join(import.meta.dirname, '..');
export const pictureFolder = join(assets, 'src/images/src');

/** As the formatter breaks them. */
const lineWidth = 110;

const note = '// Written by `npm run pictures` from the picture folder: change nothing here.\n';

/** The texts of the two generated modules, by file name. */
export const index = () => {
  const paths = readdirSync(pictureFolder, { recursive: true, encoding: 'utf8' })
    .filter((path) => path.includes('.'))
    .map((path) => path.replaceAll('\\', '/'))
    .toSorted();
  const files = paths.map(
    (path) =>
      `  get '${flatName(path)}'(): ImageSourcePropType {\n    return require('./src/images/src/${path}');\n  },\n`,
  );
  const elements = paths.map((path) => {
    const flat = flatName(path);
    const start = `export const ${elementName(flat)} = picture(`;
    const short = `${start}'${flat}');\n`;
    return short.length <= lineWidth + 1 ? short : `${start}\n  '${flat}',\n);\n`;
  });
  return {
    'pictureFiles.ts': `${note}import type { ImageSourcePropType } from 'react-native';

/** The source of every built-in picture. A picture's module loads when its source is first asked for. */
export const pictureFiles = {\n${files.join('')}};\n`,
    'ImageAssets.ts': `${note}import { picture } from './picture';\n\n${elements.join('')}`,
  };
};

export const writeIndex = () => {
  for (const [name, content] of Object.entries(index())) writeFileSync(join(assets, name), content);
};
