import { configureMap } from '../settings';
import { resolveAddress } from './resolveAddress';

test.each([
  ['mapbox://styles/mapbox/outdoors-v12', '/styles/v1/mapbox/outdoors-v12?access_token=key'],
  ['mapbox://quillmerelabs.pois-VKT', '/v4/quillmerelabs.pois-VKT.json?access_token=key'],
  ['mapbox://fonts/mapbox/DIN Pro/0-255.pbf', '/fonts/v1/mapbox/DIN Pro/0-255.pbf?access_token=key'],
  [
    'mapbox://sprites/mapbox/outdoors-v12@2x.png',
    '/styles/v1/mapbox/outdoors-v12/sprite@2x.png?access_token=key',
  ],
])('%s is an address of the web service', (address, path) => {
  configureMap({ api: 'http://map.test', token: 'key' });
  expect(resolveAddress(address)).toBe(`http://map.test${path}`);
});
