import type { Page } from '@playwright/test';

import { mapIdle } from './support/map';
import { expect, test } from './support/test';

type Place = [longitude: number, latitude: number];
const places = {
  line: [-111.82, 45.3],
  bridge: [-111.72, 45.3],
  town: [-111.72, 45.2],
  nothing: [-111.6, 45.2],
} satisfies Record<string, Place>;

const toggle = async (page: Page, ...names: string[]) => {
  for (const name of names) await page.getByRole('button', { name, exact: true }).click();
  await mapIdle(page);
};
const pixel = async (page: Page, place: Place) => {
  const { x, y } = await page.evaluate((at) => window.__map!.project(at), place);
  return { x, y };
};
const tap = async (page: Page, place: Place, beside = 0) => {
  const { x, y } = await pixel(page, place);
  await page.mouse.click(x, y + beside);
};
const pressed = (page: Page) => page.getByTestId('pressed');
/** From the base style's last labels upwards. */
const upperLayers = (page: Page) =>
  page.evaluate(() => {
    const order = window.__map!.getLayersOrder();
    return order.slice(order.indexOf('road-label') + 1).join(' ');
  });
const style = (page: Page, layer: string, property: string) =>
  page.evaluate(([id, name]) => window.__map!.getPaintProperty(id!, name!), [layer, property]);

test.beforeEach(async ({ page }) => {
  await page.goto('/dev/map');
  await page.waitForFunction(() => window.__map?.getLayer('points') && window.__map.loaded());
});

test('layers keep their declared place', async ({ page }) => {
  const own = 'rivers line points-transparent points-hidden points';
  const all = `lakes poi-label settlement-label state-label ${own}`;
  expect(await upperLayers(page)).toBe(all);

  await toggle(page, 'Rivers', 'Lakes');
  await toggle(page, 'Lakes', 'Rivers', 'Raster');
  expect(await upperLayers(page)).toBe(all.replace('rivers', 'raster rivers'));

  await toggle(page, 'Night');
  expect(await upperLayers(page)).toBe(all.replace('rivers', 'raster rivers'));
  expect(await page.evaluate(() => window.__map!.hasImage('ramp'))).toBe(true);

  // This one lacks the layer that the lakes are declared below.
  await toggle(page, 'Document');
  expect(await page.evaluate(() => window.__map!.getLayersOrder().join(' '))).toBe(
    `background settlement-label raster lakes ${own}`,
  );

  await page.getByRole('button', { name: 'Map', exact: true }).dblclick(); // off and on
  await expect.poll(() => page.evaluate(() => window.__map!.getLayersOrder().length)).toBe(9);
});

test('a tap has one receiver', async ({ page }) => {
  await tap(page, places.line, 8);
  await expect(pressed(page)).toHaveText('river Lab River');
  await tap(page, places.bridge);
  await expect(pressed(page)).toHaveText('point Bridge');
  await page.getByRole('button', { name: 'Pin' }).click();
  await expect(pressed(page)).toHaveText('marker');
  await tap(page, places.nothing);
  await expect(pressed(page)).toHaveText('map');

  await toggle(page, 'Document');
  await tap(page, places.town);
  await expect(pressed(page)).toHaveText('label Labville');

  const { x, y } = await pixel(page, places.bridge);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await expect(pressed(page)).toHaveText('long press');
  await page.mouse.up();
  await expect(pressed(page)).toHaveText('long press');
});

test('only what changed is written to the map', async ({ page }) => {
  const writes = () => page.evaluate(() => window.__mapSync!.writes);
  const before = await writes();
  await tap(page, places.bridge); // the press is shown, so everything renders again
  await expect(pressed(page)).toHaveText('point Bridge');
  await mapIdle(page);
  expect(await writes()).toBe(before);
});

test('layers of the base style are restyled, and as before afterwards', async ({ page }) => {
  expect(await style(page, 'poi-label', 'text-color')).toBe('#7a1f1f');
  await toggle(page, 'Night');
  expect(await style(page, 'poi-label', 'text-color')).toBe('#7a1f1f');
  await toggle(page, 'Labels');
  const original = await page.evaluate(async () => {
    const answer = await fetch('/styles/v1/mapbox/navigation-night-v1');
    const { layers } = (await answer.json()) as { layers: { id: string; paint: Record<string, unknown> }[] };
    return layers.find(({ id }) => id === 'poi-label')!.paint['text-color'];
  });
  expect(await style(page, 'poi-label', 'text-color')).toEqual(original);
});

test('tiles follow a new address under the same id, and a refused layer harms no other', async ({ page }) => {
  await toggle(page, 'Refused', 'Raster');
  const request = page.waitForRequest(/mapbox\.satellite.*hour=1/);
  await toggle(page, 'Hour 0');
  await request;
  const order = await upperLayers(page);
  expect(order).toContain('raster rivers line points');
  expect(order).not.toContain('refused');
});

test('queries find what is transparent, not what is hidden', async ({ page }) => {
  const found = await page.evaluate(async (bridge) => {
    const map = window.mapLab.map!;
    const [x = 0, y = 0] = await map.getPointInView(bridge);
    const count = async (layers: string[], box = [y + 25, x + 25, y - 25, x - 25]) =>
      (await map.queryRenderedFeaturesInRect(box as [], [], layers))?.features.length;
    return {
      transparent: await count(['points-transparent', 'no-such-layer']),
      hidden: await count(['points-hidden']),
      unknown: await count(['no-such-layer']),
      wholeView: await count(['points'], []),
    };
  }, places.bridge);
  expect(found).toEqual({ transparent: 1, hidden: 0, unknown: 0, wholeView: 2 });
});

test('the camera goes where it is sent, and nowhere for a place that is none', async ({ page }) => {
  const state = await page.evaluate(async () => {
    const { map, camera } = window.mapLab;
    const view = async () => ({ center: await map!.getCenter(), zoom: await map!.getZoom() });
    const bridgeAt = () => map!.getPointInView([-111.72, 45.3]);
    const { clientWidth: width, clientHeight: height } = window.__map!.getCanvas();

    // Padding counts for its own move only.
    const padding = { paddingTop: 0, paddingBottom: 200, paddingLeft: 0, paddingRight: 0 };
    camera!.setCamera({ centerCoordinate: [-111.72, 45.3], zoomLevel: 11, padding, animationDuration: 0 });
    const padded = await bridgeAt();
    camera!.fitBounds([-111.5, 45.6], [-111.9, 45.2], [100, 20], 0);
    const corners = [await map!.getPointInView([-111.9, 45.6]), await map!.getPointInView([-111.5, 45.2])];

    const before = await view();
    camera!.setCamera({ centerCoordinate: [Number.NaN, 45], zoomLevel: 3, animationDuration: 0 });
    camera!.fitBounds([Number.NaN, 0], [1, 1]);
    camera!.zoomTo(Number.NaN, 0);
    const after = await view();

    const moved = window.__map!.once('moveend');
    camera!.flyTo([-111, 45], 100);
    await moved;
    return { width, height, padded, corners, before, after, flown: await map!.getCenter() };
  });
  expect(state.padded[1]).toBeCloseTo((state.height - 200) / 2, 0);
  const [[left, top], [right, bottom]] = state.corners as [number[], number[]] as [Place, Place];
  expect(left).toBeGreaterThanOrEqual(19.9);
  expect(right).toBeLessThanOrEqual(state.width - 19.9);
  expect(left + right).toBeCloseTo(state.width, 0);
  expect(top + bottom).toBeCloseTo(state.height, 0);
  expect(state.after).toEqual(state.before);
  expect(state.flown[0]).toBeCloseTo(-111, 3);
});

test('the camera follows the user until a finger moves the map', async ({ page, context }) => {
  const center = () => page.evaluate(() => window.__map!.getCenter().lng.toFixed(2));
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ longitude: -111.5, latitude: 45.3 });
  await toggle(page, 'My location', 'Follow');
  await expect.poll(center).toBe('-111.50');
  await page.getByTestId('user-location').click();
  await expect(pressed(page)).toHaveText('me');

  await context.setGeolocation({ longitude: -111.6, latitude: 45.3 });
  await expect.poll(center).toBe('-111.60');
  await page.mouse.move(100, 500);
  await page.mouse.down();
  await page.mouse.move(200, 500, { steps: 5 });
  await page.mouse.up();
  await mapIdle(page);
  const moved = await center();
  const puck = page.getByTestId('user-location');
  const before = await puck.boundingBox();
  await context.setGeolocation({ longitude: -111.62, latitude: 45.3 });
  await expect.poll(async () => (await puck.boundingBox())?.x).not.toBe(before?.x);
  expect(await center()).toBe(moved);
});

test('relief, clusters, pictures and keys', async ({ page }) => {
  await toggle(page, 'Clusters');
  await tap(page, [-111.62, 45.24]);
  await expect(pressed(page)).toHaveText(/^cluster 1\d$/);

  const hasTerrain = () => page.evaluate(() => window.__map!.getTerrain() !== null);
  await toggle(page, 'Terrain');
  expect(await hasTerrain()).toBe(false);
  await page.evaluate(() => window.mapLab.camera!.setCamera({ pitch: 60, animationDuration: 0 }));
  await expect.poll(hasTerrain).toBe(true);
  await page.evaluate(() => window.mapLab.camera!.setCamera({ pitch: 0, animationDuration: 0 }));
  await expect.poll(hasTerrain).toBe(false);

  const colors = await page.evaluate(async () => {
    const picture = new Image();
    picture.src = await window.mapLab.map!.takeSnap();
    await picture.decode();
    const canvas = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!;
    canvas.drawImage(picture, 0, 0);
    return new Set(new Uint32Array(canvas.getImageData(0, 0, picture.width, picture.height).data.buffer))
      .size;
  });
  expect(colors).toBeGreaterThan(50);

  const center = () => page.evaluate(() => window.__map!.getCenter().lng);
  const before = await center();
  await page.getByLabel('Lab map').focus();
  await page.keyboard.press('ArrowRight');
  await expect.poll(center).toBeGreaterThan(before);
});

test('the map comes to rest when the last tile it waits for fails', async ({ page }) => {
  await mapIdle(page);
  await page.evaluate(async () => {
    const map = window.__map!;
    map.getSource('rivers')!.loadTile = async () => {
      // Not before the map has stopped drawing.
      do await new Promise(requestAnimationFrame);
      while (map._frameRequest);
      throw new Error('No signal');
    };
    map.refreshTiles('rivers');
    map.triggerRepaint();
    await map.once('idle');
  });
});

test('an offline pack draws the map without a network', async ({ page, context }) => {
  const pack = {
    name: 'Valley',
    styleURL: 'mapbox://styles/mapbox/outdoors-v12',
    tilesets: ['mapbox://quillmerelabs.rivers2510172338-VKT'],
    bounds: [
      [-111.4, 45.6],
      [-112, 45],
    ] as [Place, Place],
    minZoom: 9,
    maxZoom: 10,
    // The app goes on with packs of its own user soon after its start, and would hear of their end in the test's place.
    metadata: { style: 'Outdoors', owner: 'nobody' },
  };
  const result = await page.evaluate(async (options) => {
    const { offline } = window.mapLab;
    const create = (name: string) =>
      new Promise((resolve) => {
        void offline.createPack(
          { ...options, name },
          (_pack, { state }) => state === 'complete' && resolve(state),
          (_pack, { message }) => resolve(message),
        );
      });
    const outcomes = [await create('Valley'), await create('Valley too-big')];
    await offline.deletePack('Valley too-big');
    return {
      outcomes,
      packs: (await offline.getPacks()).map(({ bounds, metadata }) => ({ bounds, metadata })),
    };
  }, pack);
  expect(result).toEqual({
    outcomes: ['complete', 'tile count limit exceeded'],
    packs: [
      { bounds: [-111.4, 45.6, -112, 45], metadata: { name: 'Valley', style: 'Outdoors', owner: 'nobody' } },
    ],
  });

  await context.setOffline(true);
  await page.getByRole('button', { name: 'Map', exact: true }).dblclick(); // a new map
  await expect
    .poll(() => page.evaluate(() => window.__map!.queryRenderedFeatures({ layers: ['rivers'] }).length))
    .toBeGreaterThan(0);
  await context.setOffline(false);

  // Closed in the middle of a download, which then goes on.
  await page.evaluate((options) => window.__mapPacks!.seed({ ...options, name: 'Half' }, 40), pack);
  await page.reload();
  await page.waitForFunction(() => window.mapLab?.map);
  const resumed = await page.evaluate(async () => {
    const { offline } = window.mapLab;
    const half = (await offline.getPack('Half'))!;
    const { percentage } = await half.status();
    await new Promise((resolve) => {
      void offline.subscribe('Half', (_pack, { state }) => state === 'complete' && resolve(state));
      void half.resume();
    });
    const { state } = await half.status();
    await offline.resetDatabase();
    return [percentage, state, (await offline.getPacks()).length];
  });
  expect(resumed).toEqual([40, 'complete', 0]);
});
