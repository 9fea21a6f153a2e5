import type { Position } from 'geojson';

/** Waters, gauges and places come in one set of tiles for each of these. INTL is the rest of the world. */
export type RegionsInView = Record<'US' | 'CA' | 'INTL', boolean>;

type Box = [west: number, south: number, east: number, north: number];

/** Generous, since a box too small would hide a river. With Alaska, the islands and the territories. */
const aroundUS: Box[] = [
  [-180, -15, -64, 50],
  [-180, 50, -129, 72],
  [144, 13, 180, 54],
];
const aroundCA: Box[] = [
  [-141.5, 47.8, -52, 84],
  [-89, 41.5, -52, 47.8],
];
/** These hold no land of any third country. */
const withinBoth: Box[] = [
  [-168, 32.8, -57, 74],
  [-96.9, 24.4, -79.6, 74],
  [-104, 30, -66, 74],
  [-161, 18, -154, 23],
];

const touches = (one: Box, other: Box) =>
  one[0] <= other[2] && one[2] >= other[0] && one[1] <= other[3] && one[3] >= other[1];
const holds = (outer: Box, inner: Box) =>
  outer[0] <= inner[0] && outer[2] >= inner[2] && outer[1] <= inner[1] && outer[3] >= inner[3];

/** Which regions a view may show a part of. */
export const getRegionsInView = ({ ne, sw }: { ne: Position; sw: Position }): RegionsInView => {
  const view = [sw[0], sw[1], ne[0], ne[1]] as Box;
  // Over the date line, or on a second turn around the world.
  if (!(view[0] >= -180 && view[0] <= view[2] && view[2] <= 180)) return { US: true, CA: true, INTL: true };
  return {
    US: aroundUS.some((box) => touches(box, view)),
    CA: aroundCA.some((box) => touches(box, view)),
    INTL: !withinBoth.some((box) => holds(box, view)),
  };
};
