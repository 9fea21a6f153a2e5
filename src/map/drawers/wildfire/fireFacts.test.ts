import type { Feature } from 'geojson';

import { formatDate, formatWildfireProperties, getFireName } from './fireFacts';

const fire = (
  properties: Feature['properties'],
  geometry: unknown = { type: 'Point', coordinates: [-110.5, 44.25] },
) => ({ type: 'Feature', properties, geometry }) as Feature;

test('a fire lists what users care for, in its own order, and then where it is', () => {
  const properties = { OBJECTID: 4, fire_size: 1200, percent_contained: ' ', containment_status: 'toString' };
  expect(formatWildfireProperties(fire(properties))).toEqual([
    { label: 'Area', value: '1200 Acres' },
    { label: 'Containment', value: '0%' },
    { label: 'Status', value: 'Unknown' },
    { label: 'Coordinates', value: '44.250000, -110.500000' },
  ]);
  expect(getFireName(fire({ name: '', fire_name: 'Potosi' }))).toBe('Potosi');
});

test('a fire without a shape is not said to be off Africa', () => {
  expect(formatWildfireProperties(fire({ cause: 'Lightning' }, null))).toEqual([
    { label: 'Cause', value: 'Lightning' },
  ]);
});

test('a day is that day, also west of Greenwich', () => {
  vi.stubEnv('TZ', 'America/Denver');
  onTestFinished(() => void vi.unstubAllEnvs());
  const day = new Date(2024, 6, 15).toLocaleDateString();
  expect([20240715, '2024-07-15', '7/15 3:00 PM'].map(formatDate)).toEqual([day, day, '7/15 3:00 PM']);
  const noon = new Date(2024, 6, 15, 12);
  expect(formatDate(noon.getTime())).toBe(`${day} ${noon.toLocaleTimeString()}`);
});
