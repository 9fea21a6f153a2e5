import { adaptStyle } from '@libs/map-view/web/view/adaptStyle';
import { createExpression, featureFilter, validateStyleMin } from '@maplibre/maplibre-gl-style-spec';

import { topoStyleJSON } from './topoStyleJSON';

const style = adaptStyle(JSON.parse(topoStyleJSON));
const layerOf = (id: string) => style.layers.find((layer) => layer.id === id) as any;

test('the map takes the document', () => {
  expect(validateStyleMin(style).map(({ message }) => message)).toEqual([]);
  expect(style.layers).toHaveLength(50);
});

const isDrawn = (id: string, zoom: number, properties: object) => {
  const { filter, minzoom = 0, maxzoom = 24 } = layerOf(id);
  return (
    zoom >= minzoom &&
    zoom < maxzoom &&
    featureFilter(filter).filter({ zoom }, { type: 1, properties } as never)
  );
};
const town = { class: 'settlement', filterrank: 1, worldview: 'all' };
test.each([
  ['contour-line-index', 13, { ele: 240 }, true],
  ['contour-line-index', 13, { ele: 250 }, false],
  ['contour-line', 13, { ele: 250 }, true],
  ['national-park-label', 6, { class: 'national_park', type: 'national_park' }, true],
  ['national-park-label', 7, { class: 'national_park', type: 'national_forest' }, false],
  ['national-park-label', 8, { class: 'national_park', type: 'national_forest' }, true],
  ['national-park-label', 9, { class: 'national_park', type: 'state_park' }, false],
  ['poi-peak', 11, { class: 'landmark', elevation: 300 }, false],
  ['settlement-major-label', 9, { ...town, symbolrank: 9 }, true],
  ['settlement-minor-label', 9, { ...town, symbolrank: 9 }, false],
  ['settlement-minor-label', 9, { ...town, symbolrank: 10 }, true],
  ['hillshade-shadow', 10, { class: 'shadow', level: 94 }, false],
])('%s at zoom %i: %o', (id, zoom, properties, expected) => {
  expect(isDrawn(id, zoom, properties)).toBe(expected);
});

test.each([
  ['contour-label', { ele: 240 }, '787ft'],
  ['poi-peak', { name: 'Lone Peak', elevation: 300 }, 'Lone Peak\n984 ft'],
])('heights are in feet: %s', (id, properties, expected) => {
  const { result, value } = createExpression(layerOf(id).layout['text-field']);
  if (result === 'error') throw value;
  expect(value.evaluate({ zoom: 13 }, { type: 'Point', properties } as never)).toBe(expected);
});
