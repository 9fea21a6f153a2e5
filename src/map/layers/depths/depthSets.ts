import type { LineLayerStyle } from '@libs/map-view';
import type { tilesets } from '@libs/settings/tilesets';

import { byZoom, type Expression } from '@/map/state/layerKit/expressions';

/** The depths of one state's lakes. Each state has its own name for depth, and its own way to count it. */
export interface DepthSet {
  id: keyof typeof tilesets;
  property: string;
  /** Where the colours end. Without it the set has lines only. */
  deepest?: number;
  /** Areas with 0 in this property are left blank. */
  blankAtZero?: string;
  /** By the ends of their ids. */
  lines: Record<string, LineLayerStyle>;
  label?: (depth: Expression) => Expression;
}

const fading = (nearest: number) => byZoom([7, 0], [8, 0.5], [14, 0.25], [16, nearest]);
const double = {
  _line: { lineWidth: 1, lineOpacity: byZoom([7, 0], [8, 0.1]) },
  _lineTwo: { lineWidth: 0.5, lineOpacity: fading(0.5) },
};
const single = { _line: { lineWidth: 1, lineOpacity: fading(0.5) } };
const vanishing = { _line: { lineWidth: 1, lineOpacity: fading(0) } };

const plain = (depth: Expression) => depth;
const rounded = (depth: Expression): Expression => ['round', depth];
const unsigned = (depth: Expression): Expression => ['abs', depth];

/** From the bottom up. */
export const depthSets: DepthSet[] = [
  { id: 'msBathPoly', property: 'abs_depth', deepest: 80, lines: double, label: plain },
  { id: 'flBathPoly', property: 'depth', deepest: 30, lines: double, label: plain },
  { id: 'miBathPoly', property: 'depth', deepest: 100, lines: double, label: plain },
  {
    id: 'newhampshireBathymetry',
    property: 'DEPTH',
    deepest: 100,
    blankAtZero: 'DEPTH',
    lines: vanishing,
    label: rounded,
  },
  { id: 'massBathymetry', property: 'DEPTH', deepest: 100, lines: {} },
  { id: 'massIsolinesBath', property: 'DEPTH', lines: single, label: rounded },
  {
    id: 'ctBathymetry',
    property: 'DEPTH_FT',
    deepest: 60,
    blankAtZero: 'DEPTH_FT',
    lines: single,
    label: rounded,
  },
  {
    id: 'washingtonBath',
    property: 'Depth',
    deepest: 120,
    blankAtZero: 'DEPTH_FT',
    lines: single,
    label: rounded,
  },
  {
    id: 'montanaBath',
    property: 'CONTOUR',
    deepest: 150,
    blankAtZero: 'DEPTH_FT',
    lines: single,
    label: rounded,
  },
  {
    id: 'oklahomaBath',
    property: 'depth',
    deepest: -90,
    blankAtZero: 'DEPTH_FT',
    lines: single,
    label: unsigned,
  },
];
