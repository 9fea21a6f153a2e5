import { urlMetadataService } from './urlMetadataService';

const url = 'https://www.rivers.example/guide';
const unknown = { title: null, description: null, image: null, siteName: 'rivers.example' };

test.each([
  [
    '<title>Plain</title><META data-x="1" property="og:title" content="Guide"><meta name="description" content=\'Put-ins\'>',
    200,
    { title: 'Guide', description: 'Put-ins' },
  ],
  ['<meta content="Late" property="og:title"><title> Plain </title>', 200, { title: 'Plain' }],
  [`${' '.repeat(300_000)}<title>Too far down</title>`, 200, unknown],
  ['<title>Gone</title>', 404, unknown],
])('page %#', async (html, status, metadata) => {
  vi.stubGlobal('fetch', async () => new Response(html, { status }));
  expect(await urlMetadataService.fetchMetadata(url)).toMatchObject(metadata);
});

test('only web pages are fetched', async () => {
  const fetch = vi.fn();
  vi.stubGlobal('fetch', fetch);
  expect(await urlMetadataService.fetchMetadata('file:///secrets')).toMatchObject({ title: null });
  expect(fetch).not.toHaveBeenCalled();
});
