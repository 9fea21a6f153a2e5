import { json } from '../http/replies';
import type { Route } from '../http/router';
import { grid } from '../region';

const { w, e, s, n } = grid.box;

/** Where a caller is, by its network address, and whether street pictures exist at a place. */
export const positionRoutes: Route[] = [
  ['GET', '/ip', () => json({ ip: '203.0.113.7' })],
  [
    'GET',
    '/location/{ip}',
    // By the Madison River, where there is something to see.
    () => json({ countryIsoCode: 'US', latitude: 45.4, longitude: -111.69 }),
  ],
  [
    'GET',
    '/maps/api/streetview/metadata',
    ({ url }) => {
      const [latitude = NaN, longitude = NaN] = (url.searchParams.get('location') ?? '')
        .split(',')
        .map(Number);
      const inRegion = latitude > s && latitude < n && longitude > w && longitude < e;
      return json({ status: inRegion ? 'OK' : 'ZERO_RESULTS' });
    },
  ],
];
