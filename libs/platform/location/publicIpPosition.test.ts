import { getLatLonFromPublicIp } from './publicIpPosition';

const here = { countryIsoCode: 'US', latitude: 45.3, longitude: -111.7 };

test.each([
  ['the place', 'https://backend.example/ ', here, { latitude: 45.3, longitude: -111.7 }],
  ['nothing abroad', 'https://backend.example', { ...here, countryIsoCode: 'CA' }, null],
  ['nothing for a text', 'https://backend.example', { ...here, latitude: '45.3' }, null],
  ['nothing without a backend', ' ', here, null],
])('the network address gives %s', async (_, base, answer, expected) => {
  const asked = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address) =>
      Response.json(String(address).includes('/location/') ? answer : { ip: ' 2001:db8::7 ' }),
    );
  expect(await getLatLonFromPublicIp(base)).toEqual(expected);
  expect(asked.mock.calls.map(([address]) => address).slice(1)).toEqual(
    base.trim() ? ['https://backend.example/location/2001%3Adb8%3A%3A7'] : [],
  );
  asked.mockRestore();
});
