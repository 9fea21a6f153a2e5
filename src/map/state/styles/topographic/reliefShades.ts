import type { LayerSpecification } from '@maplibre/maplibre-gl-style-spec';

import { byZoom, type Expression, fill, hasClass, inSteps } from './expressions';

const isLevel = (...levels: number[]): Expression => ['in', ['get', 'level'], ['literal', levels]];

/** The closer the map, the more levels make up a slope. */
const drawnLevels = inSteps(
  ['zoom'],
  isLevel(89),
  [5, isLevel(89, 78)],
  [6, isLevel(89, 78, 56)],
  [9, isLevel(89, 78, 56, 67)],
  [11, isLevel(89, 78, 56, 67, 94)],
  [12, isLevel(89, 78, 56, 67, 94, 90)],
);

const opacityOf = (
  ...[at94, at90, at89, at78, at67, others]: [number, number, number, number, number, number]
): Expression => ['match', ['get', 'level'], 94, at94, 90, at90, 89, at89, 78, at78, 67, at67, others];

/** The slopes of the vector terrain, as a veil over everything but the names of countries. */
export const reliefShades: LayerSpecification[] = [
  fill('hillshade-shadow', 'hillshade', {
    maxzoom: 16,
    filter: ['all', hasClass('shadow'), drawnLevels],
    paint: {
      'fill-color': byZoom([10, '#e8e6e2'], [10.5, '#d8d6d2']),
      'fill-opacity': byZoom(
        [6, opacityOf(0.25, 0.2, 0.16, 0.12, 0.08, 0.06)],
        [10, opacityOf(0.22, 0.18, 0.14, 0.1, 0.07, 0.05)],
        [14, opacityOf(0.18, 0.15, 0.12, 0.09, 0.06, 0.04)],
      ),
    },
  }),
  fill('hillshade-highlight', 'hillshade', {
    minzoom: 11,
    maxzoom: 16,
    filter: ['all', hasClass('highlight'), drawnLevels],
    paint: {
      'fill-color': '#f8f6f2',
      'fill-opacity': byZoom(
        [6, opacityOf(0.2, 0.15, 0.1, 0.1, 0.1, 0.1)],
        [10, opacityOf(0.18, 0.13, 0.08, 0.08, 0.08, 0.08)],
        [14, opacityOf(0.15, 0.11, 0.07, 0.07, 0.07, 0.07)],
      ),
    },
  }),
];
