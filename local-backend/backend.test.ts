// @vitest-environment node
import { mkdtemp, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { createBackend } from './backend';
import { newUser, sampleUser, tokenFor, users } from './graphql/data/users';
import { signedUpload } from './uploads/uploads';

const origin = 'http://127.0.0.1:4000';
const webRoot = await mkdtemp(join(tmpdir(), 'web-'));
await writeFile(join(webRoot, 'index.html'), 'the app');
await writeFile(join(webRoot, 'app.js'), 'its code');

const backend = createBackend({ webRoot, testControl: true });
const get = (path: string) => backend(new Request(origin + path));
const post = (path: string, body: unknown) =>
  backend(new Request(origin + path, { method: 'POST', body: JSON.stringify(body) }));

test('serves the exported app, its page for links into it, and nothing outside its folder', async () => {
  expect(await (await get('/app.js')).text()).toBe('its code');
  expect(await (await get('/waterbody/12')).text()).toBe('the app');
  expect((await get('/old-bundle.js')).status).toBe(404);
  expect((await get('/..%2f..%2fetc%2fpasswd')).status).toBe(404);
  expect((await get('/%00')).status).toBe(404);
  expect((await get('/%')).status).toBe(400);
  expect((await get('/styles/v1/mapbox/unheard-of')).status).toBe(404);
});

test.each([
  'mapbox/outdoors-v12',
  'mapbox/navigation-night-v1',
  'mapbox/satellite-streets-v12',
  'quillmerelabs/topo-offline',
])('the style %s lets the app put its layers below the places', async (style) => {
  const { layers } = await (await get(`/styles/v1/${style}`)).json();
  expect(layers).toContainEqual(
    expect.objectContaining({ id: 'poi-label', source: 'composite', 'source-layer': 'poi_label' }),
  );
});

test.each([
  ['/v4/mapbox.mapbox-terrain-dem-v1/9/97/183.png', 'image/png'],
  ['/v4/mapbox.satellite/9/97/183.png', 'image/png'],
  ['/v4/map/tile/5/6/11/temperature/2026-03-01T18:00:00.000Z.png', 'image/png'],
  ['/fonts/v1/mapbox/DIN%20Pro%20Bold,Arial%20Unicode%20MS%20Bold/0-255.pbf', 'application/x-protobuf'],
  ['/styles/v1/mapbox/outdoors-v12/sprite@2x.png', 'image/png'],
  ['/styles/v1/mapbox/satellite-v9/static/-111.7,45.3,12,0/200x200', 'image/png'],
  ['/styles/v1/mapbox/satellite-streets-v12/static/pin-s-danger+DC2626(-111,45)/auto/60x30@2x', 'image/png'],
])('GET %s is answered as %s', async (path, type) => {
  const response = await get(path);
  expect([response.status, response.headers.get('content-type')]).toEqual([200, type]);
});

test('a signed address takes one file, which everybody can read then', async () => {
  const { signedUrl, publicUrl } = signedUpload(origin);
  const send = (url: string) =>
    backend(new Request(url, { method: 'PUT', body: 'pixels', headers: { 'content-type': 'image/jpeg' } }));
  expect((await get(new URL(publicUrl).pathname)).status).toBe(404);
  expect((await send(signedUrl)).status).toBe(200);
  expect((await send(signedUrl)).status).toBe(403);
  const kept = await backend(new Request(publicUrl));
  expect([await kept.text(), kept.headers.get('content-type')]).toEqual(['pixels', 'image/jpeg']);
});

test('a picture sent in a form needs a signed-in user', async () => {
  const send = (authorization: string) => {
    const body = new FormData();
    body.append('image', new File(['pixels'], 'me.png', { type: 'image/png' }) as never);
    return backend(
      new Request(`${origin}/images/public-image`, {
        method: 'POST',
        body: body as never,
        headers: { authorization },
      }),
    );
  };
  expect((await send('')).status).toBe(401);
  const { uri } = await (await send(tokenFor(sampleUser()))).json();
  expect(await (await backend(new Request(uri))).text()).toBe('pixels');
});

test('the search finds by words, then by distance, within a country and page by page', async () => {
  const ask = async (query: object) => {
    const requests = [
      { indexName: 'prod_all_geospatial', aroundLatLng: '45.35,-111.73', getRankingInfo: true, ...query },
    ];
    return (await (await post('/1/indexes/*/queries', { requests })).json()).results[0];
  };
  const { hits } = await ask({ query: 'madi riv', filters: 'country:US' });
  expect(hits[0].name).toMatch(/^Madison River/);
  expect(hits[0]._rankingInfo.matchedGeoLocation.distance).toBeGreaterThan(0);

  const near = await ask({});
  const distances = near.hits.map((hit: never) => hit['_rankingInfo']['matchedGeoLocation']['distance']);
  expect(distances).toHaveLength(20);
  expect(distances).toEqual(distances.toSorted((a: number, b: number) => a - b));
  expect((await ask({ page: 1 })).hits[0].objectID).not.toBe(near.hits[0].objectID);
  expect((await ask({ aroundRadius: 5000 })).nbHits).toBeLessThan(near.nbHits);
  expect((await ask({ filters: 'country:XX' })).hits).toEqual([]);
});

test('tests can plan a failure for the next request to an address', async () => {
  await post('/__control', { path: '/ip', status: 503 });
  expect((await get('/ip')).status).toBe(503);
  expect((await get('/ip')).status).toBe(200);
  const closed = createBackend({ webRoot, testControl: false });
  expect((await closed(new Request(`${origin}/__control`, { method: 'POST', body: '{}' }))).status).toBe(404);
});

test("a file's routes are kept for its sender and drawn on the sender's map alone", async () => {
  const [sender, stranger] = ['ann', 'ben'].map((name) =>
    tokenFor(users.put(newUser(`${name}@tandrel.example`))),
  ) as [string, string];
  const send = (text: string) => {
    const body = new FormData();
    body.append('fileToUpload', new File([text], 'trip.gpx') as never);
    const headers = { authorization: sender };
    return backend(new Request(`${origin}/spatial-upload`, { method: 'POST', body: body as never, headers }));
  };
  const tile = (token: string) => get(`/tiles/user/routes/9/97/183.mvt?token=${token}&cache_buster=1`);

  expect((await send('<gpx/>')).status).toBe(422);
  expect(
    (await send('<gpx><rte><rtept lat="45.3" lon="-111.7"/><rtept lat="45.2" lon="-111.6"/></rte></gpx>')).ok,
  ).toBe(true);
  expect((await tile(sender)).status).toBe(200);
  expect((await tile(stranger)).status).toBe(204);
  expect((await tile('nobody')).status).toBe(401);
});
