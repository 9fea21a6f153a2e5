/*
 * Holds the zoom table, the derived priorities and the compiled styles to fixed examples. Styles
 * are not compared as arrays: the expressions run through MapLibre's own style engine at chosen
 * zooms, so a test sees what a map would work out. The real tables go into the compilers, which
 * means that a changed zoom or rank can fail a test here without any change in the compiling code.
 */
import { createExpression, featureFilter } from '@maplibre/maplibre-gl-style-spec';

import {
  compareLayerOrder,
  compileDotStyle,
  compileIconStyle,
  compileLabelStyle,
  compileMultiIconStyle,
  ICON_PRIORITY,
  ICON_ZOOM,
  LAYER_ORDER,
} from './mapIconModel';

/**
 * The type reaches the expression as a feature property, where a `match` on `['get', 'type']`
 * finds it. A fade reads the zoom alone and needs no type.
 */
const valueAt = (expression: unknown, zoom: number, type?: string) => {
  const { result, value } = createExpression(expression as never);
  if (result === 'error') throw value;
  return value.evaluate({ zoom }, { type: 'Point', properties: { type } } as never);
};

test('every kind steps up from dot to icon to name', () => {
  // Collects the kinds that break the order. Equal steps pass, as in [11, 11, 11], and a null
  // label is left out of the comparison.
  const misordered = Object.entries(ICON_ZOOM).filter(
    ([, [dot, icon, label]]) => dot > icon || (label !== null && icon > label),
  );
  expect(misordered).toEqual([]);
});

test('the topmost layer draws the icons that win, and a kind counts where it stands highest', () => {
  // Counts kinds, not rows: `flowSite` and `intlPoi` stand in several layers but get one number
  // each.
  expect(Object.values(ICON_PRIORITY)).toHaveLength(36);
  // `flowSite` has 2 although the `flowSites` layer lies below the tide stations, because its
  // first place, in `intlFlowSitesCA`, is above them.
  expect(ICON_PRIORITY).toMatchObject({
    wildfire: 36,
    intlPoi: 22,
    boatRamp: 15,
    flowSite: 2,
    tideStation: 1,
  });
  expect([LAYER_ORDER[0], LAYER_ORDER.at(-1)]).toEqual(['flowSites', 'wildfire']);
  // 'later' has no place in the hierarchy, so it sorts behind even the topmost layer.
  expect(['later', 'qmPoi', 'flowSites', 'wildfire', 'divo'].toSorted(compareLayerOrder)).toEqual([
    'flowSites',
    'divo',
    'qmPoi',
    'wildfire',
    'later',
  ]);
});

test('a kind gets only the stages that it has', () => {
  const icon = compileIconStyle({ zoom: ICON_ZOOM.flowSite, priority: 2, allowOverlap: false });
  // The icon zoom of `flowSite` is 9 and the fade takes 0.25, so opacity runs from 0 at 8.75 to 1
  // at 9.
  expect(valueAt(icon.style.iconOpacity, 9)).toBe(1);
  expect(valueAt(icon.style.iconOpacity, icon.minZoomLevel)).toBe(0);
  expect(compileLabelStyle({ zoom: ICON_ZOOM.flowSite })?.minZoomLevel).toBe(13);
  expect(compileLabelStyle({ zoom: ICON_ZOOM.tideStation })).toBeUndefined();
  expect(compileDotStyle({ zoom: ICON_ZOOM.accessPoint })?.minZoomLevel).toBeLessThan(7.5);
  expect(compileDotStyle({ zoom: ICON_ZOOM.flowSite })).toBeUndefined();
});

test('in a layer of many kinds each comes up at its own zoom level, and none is in the way before', () => {
  const { minZoomLevel, filter, style } = compileMultiIconStyle({
    selector: ['get', 'type'],
    typeToIconId: { 'Boat Ramp': 'boatRamp', Parking: 'parking', Dam: 'dam' },
    iconZoom: ICON_ZOOM,
    iconPriority: ICON_PRIORITY,
  });
  // Type 1 is a point in the numbering of vector tiles, which the filter expects here instead of a
  // GeoJSON name.
  const isPlaced = (zoom: number, type: string) =>
    featureFilter(filter as never).filter({ zoom }, { type: 1, properties: { type } });
  // The icon zooms 9, 10.5 and 11 are rounded down to the levels 9, 10 and 11; the layer starts
  // with the lowest.
  expect(minZoomLevel).toBe(9);
  expect([9, 10, 11].map((zoom) => [isPlaced(zoom, 'Boat Ramp'), isPlaced(zoom, 'Parking')])).toEqual([
    [true, false],
    [true, true],
    [true, true],
  ]);
  // A kiosk is missing from `typeToIconId`, so it waits for the highest level, 11, and is still
  // hidden at 10.
  expect([isPlaced(10, 'Dam'), isPlaced(11, 'Dam'), isPlaced(10, 'Kiosk')]).toEqual([false, true, false]);
  // The smaller key is placed first and keeps its room: parking has -19, the boat ramp -15.
  expect(valueAt(style.symbolSortKey, 12, 'Parking')).toBeLessThan(
    valueAt(style.symbolSortKey, 12, 'Boat Ramp'),
  );
});
