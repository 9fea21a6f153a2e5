import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { layers } from './layers';
import { maps } from './maps';
import { pois } from './pois';
import { openPage, render } from './render';
import { scenes } from './scenes';
import { signs } from './signs';
import type { Drawings } from './svg';
import { weather } from './weather';
import { pictureFolder, writeIndex } from './writeIndex';

const drawings: Drawings = { ...pois, ...maps, ...weather, ...layers, ...scenes, ...signs };

const drawAll = async (wanted: string[]) => {
  const page = await openPage();
  for (const [path, drawing] of Object.entries(drawings)) {
    if (wanted.length > 0 && !wanted.some((start) => path.startsWith(start))) continue;
    const file = join(pictureFolder, path);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, await render(page, drawing, path));
  }
  await page.context().browser()!.close();
  writeIndex();
};

void drawAll(process.argv.slice(2));
