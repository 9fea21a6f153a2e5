import { expect, type Page } from '@playwright/test';

import { restingPlace } from './drag';

/** The map shows its waters and can be used. */
export const mapReady = (page: Page) =>
  page.waitForFunction(
    () =>
      window.__map?.loaded() &&
      window.__map.queryRenderedFeatures().some(({ properties }) => properties.uuid),
  );

/** React has committed, the map has followed, and all its tiles are drawn. */
export const mapIdle = (page: Page) =>
  page.evaluate(async () => {
    for (let frame = 0; frame < 2; frame += 1) await new Promise(requestAnimationFrame);
    const idle = window.__map!.once('idle');
    window.__map!.triggerRepaint();
    await idle;
  });

/** Where a tap meets the river, lake or place of this name, and nothing that lies above it. */
export const findOnMap = async (page: Page, name: string) => {
  const point = await page.evaluate((wanted) => {
    const map = window.__map!;
    const canvas = map.getCanvas();
    const { left, top } = canvas.getBoundingClientRect();
    const isFree = ([x, y]: [number, number]) =>
      document.elementFromPoint(left + x, top + y) === canvas &&
      map.queryRenderedFeatures([x, y]).find(({ properties }) => properties.uuid)?.properties.name === wanted;

    // A pin takes the taps around it too, before any water.
    const isNearPin = (x: number, y: number) =>
      map
        .queryRenderedFeatures([
          [x - 24, y - 24],
          [x + 24, y + 24],
        ])
        .some(
          ({ geometry, properties }) =>
            geometry.type === 'Point' && properties.uuid && properties.name !== wanted,
        );

    for (const { geometry, properties } of map.queryRenderedFeatures()) {
      if (properties.name !== wanted || !properties.uuid || geometry.type === 'GeometryCollection') continue;
      const places = geometry.coordinates.flat(3) as number[];
      for (let index = 0; index < places.length; index += 2) {
        const { x, y } = map.project([places[index]!, places[index + 1]!]);
        if (isFree([x, y]) && (geometry.type === 'Point' || !isNearPin(x, y)))
          return { x: left + x, y: top + y };
      }
    }
    return undefined;
  }, name);
  if (!point) throw new Error(`${name} is not on the screen, or something covers it.`);
  return point;
};

export const tapOnMap = async (page: Page, name: string) => {
  const { x, y } = await findOnMap(page, name);
  await page.mouse.click(x, y);
};

/** Where the map shows nothing that could be opened, and nothing lies over it; each time the same spots. */
export const findBareLand = async (page: Page, after = 0) => {
  const point = await page.evaluate((skipped) => {
    const map = window.__map!;
    const canvas = map.getCanvas();
    const { left, top, width, height } = canvas.getBoundingClientRect();
    const isBare = ({ x, y }: { x: number; y: number }) =>
      document.elementFromPoint(left + x, top + y) === canvas &&
      !map
        .queryRenderedFeatures([
          [x - 30, y - 30],
          [x + 30, y + 30],
        ])
        .some(({ properties }) => properties.uuid);
    const spots = [];
    // Below the filters, which aren't there while a toast is.
    for (let y = 100; y < height / 2; y += 40) for (let x = 40; x < width - 40; x += 40) spots.push({ x, y });
    const bare = spots.filter(isBare)[skipped];
    return bare && { x: left + bare.x, y: top + bare.y };
  }, after);
  if (!point) throw new Error('Something can be opened everywhere.');
  return point;
};

export const tapOnBareLand = async (page: Page, { after = 0 } = {}) => {
  const { x, y } = await findBareLand(page, after);
  await page.mouse.click(x, y);
};

/** The first two points of a route that is being measured. */
export const measureRoute = async (page: Page) => {
  const drawer = page.getByTestId('drawer').last();
  await tapOnBareLand(page);
  await expect(drawer).toContainText('Point 1');
  await restingPlace(drawer); // it rises over land that was bare
  await tapOnBareLand(page, { after: 3 });
  await expect(drawer).toContainText('Point 2');
};
