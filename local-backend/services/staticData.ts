import { json } from '../http/replies';
import type { Route } from '../http/router';
import { portagePaths, portagePoints, trailPoints } from '../sampleData/paddleTrails';
import { tidePredictions } from './tidePredictions';

/** Files that the app reads from a public host. */
export const staticDataRoutes: Route[] = [
  ['GET', '/tidal_data/tide_predictions.json', () => json(tidePredictions())],
  ['GET', '/portFinalClean.geojson', () => json(portagePaths)],
  ['GET', '/portageCentroidsFinal.geojson', () => json(portagePoints)],
  ['GET', '/finalTrailPoints.geojson', () => json(trailPoints)],
];
