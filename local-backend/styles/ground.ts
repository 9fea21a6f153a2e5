import type { LayerSpecification } from '@maplibre/maplibre-gl-style-spec';

import { byZoom, classIn, from, round } from './expressions';
import type { Look } from './looks';

const aerial: LayerSpecification[] = [{ id: 'satellite', type: 'raster', source: 'satellite' }];

const drawnLand = (look: Look): LayerSpecification[] => [
  ...(['crop', 'scrub', 'grass', 'wood', 'snow'] as const).map((cover): LayerSpecification => ({
    id: `landcover-${cover}`,
    type: 'fill',
    ...from('landcover'),
    filter: classIn(cover),
    paint: {
      'fill-color': look[cover],
      'fill-opacity': byZoom([7, 0], [10, 0.8]),
      'fill-antialias': false,
    },
  })),
  {
    id: 'landuse',
    type: 'fill',
    ...from('landuse'),
    filter: classIn('park', 'cemetery', 'pitch', 'grass', 'wood'),
    paint: { 'fill-color': look.park, 'fill-opacity': 0.5 },
  },
  {
    id: 'national-park',
    type: 'fill',
    ...from('landuse_overlay'),
    filter: classIn('national_park'),
    paint: { 'fill-color': look.park, 'fill-opacity': 0.35 },
  },
  {
    id: 'hillshade',
    type: 'hillshade',
    source: 'elevation',
    paint: {
      'hillshade-exaggeration': look.relief.depth,
      'hillshade-shadow-color': look.relief.shadow,
      'hillshade-highlight-color': look.relief.light,
      'hillshade-accent-color': look.relief.shadow,
    },
  },
];

const contours = (color: string): LayerSpecification[] => [
  {
    id: 'contour-line',
    type: 'line',
    ...from('contour'),
    minzoom: 10,
    paint: {
      'line-color': color,
      // Every fifth line is drawn stronger.
      'line-width': ['case', ['==', ['%', ['get', 'ele'], 200], 0], 1.1, 0.6],
      'line-opacity': byZoom([10, 0], [12, 0.4], [15, 0.6]),
    },
  },
];

/** All that lies flat: land cover or aerial pictures, relief, contours and water. */
export const ground = (look: Look): LayerSpecification[] => [
  { id: 'background', type: 'background', paint: { 'background-color': look.land } },
  ...(look.satellite ? aerial : drawnLand(look)),
  ...(look.contour ? contours(look.contour) : []),
  {
    id: 'waterway',
    type: 'line',
    ...from('waterway'),
    layout: round,
    paint: {
      'line-color': look.river,
      'line-width': byZoom([7, 0.4], [10, 1.2], [14, 4]),
      'line-opacity': byZoom([5, 0], [7, 0.8]),
    },
  },
  { id: 'water', type: 'fill', ...from('water'), paint: { 'fill-color': look.water } },
  {
    id: 'water-shore',
    type: 'line',
    ...from('water'),
    paint: { 'line-color': look.shore, 'line-width': byZoom([6, 0], [9, 0.5], [14, 1.4]) },
  },
];
