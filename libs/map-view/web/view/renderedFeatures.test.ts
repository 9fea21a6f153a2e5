import type { Map } from 'maplibre-gl';

import { renderedFeatures } from './renderedFeatures';

test('a river has a piece from each tile, and a place beside their edge comes once', () => {
  const drawn = (type: string, uuid: string) => ({
    layer: { id: type },
    geometry: { type, coordinates: [] },
    properties: { uuid },
  });
  const found = [
    drawn('LineString', 'river'),
    drawn('LineString', 'river'),
    drawn('Point', 'ramp'),
    drawn('Point', 'ramp'),
  ];
  const map = { queryRenderedFeatures: () => found } as unknown as Map;
  const uuids = renderedFeatures(map, undefined, {}).map(({ properties }) => properties?.uuid);
  expect(uuids).toEqual(['river', 'river', 'ramp']);
});
