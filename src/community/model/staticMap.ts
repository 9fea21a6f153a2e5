import { thinOut } from '@libs/common/geo/thinOut';
import { settings } from '@libs/settings';
import polyline from '@mapbox/polyline';
import type { Position } from 'geojson';

import { pinsOf, type TripReportWaypoint } from './tripReports';

/** Keeps the address short, however long the recording. */
const MOST_POSITIONS = 100;

const rounded = (degrees = 0) => Math.round(degrees * 1e5) / 1e5;

const encoded = (line: Position[]) =>
  encodeURIComponent(
    polyline.encode(line.map(([longitude, latitude]) => [rounded(latitude), rounded(longitude)])),
  );

const markers = new Map([
  ['hazard', 'danger'],
  ['boat ramp', 'harbor'],
  ['put-in', 'harbor'],
  ['take-out', 'harbor'],
  ['campsite', 'campsite'],
]);

/** The address of a satellite picture that frames a route and its waypoints. Empty for what is no line. */
export const buildStaticMapUrl = (
  line: Position[] | null | undefined,
  width = 600,
  height = 300,
  waypoints?: readonly TripReportWaypoint[],
) => {
  if (!line || line.length < 2) return '';
  const pins = pinsOf(waypoints).map(({ type, hex, position }) => {
    const colour = hex ?? (type === 'hazard' ? 'DC2626' : '0098EC');
    return `pin-s-${markers.get(type ?? '') ?? 'marker'}+${colour}(${position.join(',')})`;
  });
  const overlays = [`path-5+00e5ff(${encoded(thinOut(line, MOST_POSITIONS))})`, ...pins].join(',');
  const picture = `satellite-streets-v12/static/${overlays}/auto/${width}x${height}@2x`;
  return `${settings.mapApi}/styles/v1/mapbox/${picture}?access_token=${settings.mapToken}&padding=40`;
};
