import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { layers } from './layers';
import { maps } from './maps';
import { favorites, onboarding } from './onboarding';
import { pois } from './pois';
import { animate, openPage, render } from './render';
import { scenes } from './scenes';
import { signs } from './signs';
import { slides } from './slides';
import type { Drawings } from './svg';
import { weather } from './weather';
import { pictureFolder, writeIndex } from './writeIndex';

const drawings: Drawings = {
  ...pois,
  ...maps,
  ...weather,
  ...layers,
  ...scenes,
  ...signs,
  ...onboarding,
  ...slides,
};

const drawAll = async (wanted: string[]) => {
  const page = await openPage();
  const asked = (path: string) => wanted.length === 0 || wanted.some((start) => path.startsWith(start));
  const save = (path: string, content: Uint8Array) => {
    const file = join(pictureFolder, path);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, content);
  };
  for (const [path, drawing] of Object.entries(drawings)) {
    if (asked(path)) save(path, await render(page, drawing, path));
  }
  const animated = 'onboarding/favorites.gif';
  if (asked(animated)) save(animated, await animate(page, favorites, 110));
  await page.context().browser()!.close();
  writeIndex();
};

void drawAll(process.argv.slice(2));
