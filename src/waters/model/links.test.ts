import { formatData, type Link } from './links';

test.each<[Link, string, string]>([
  [{ type: 'phone', data: '(406) 555-0123' }, '(406) 555-0123', 'tel:+14065550123'],
  [{ type: 'phone', data: '1-406-555-0123' }, '(406) 555-0123', 'tel:+14065550123'],
  [{ type: 'phone', data: '555-0123' }, '', ''],
  [
    { type: 'web', data: 'HTTPS://WWW.fwp.example/rules?x=1' },
    'fwp.example',
    'HTTPS://WWW.fwp.example/rules?x=1',
  ],
  [
    { type: 'web', data: 'fwp.example:8080/rules' },
    'fwp.example:8080/rules',
    'https://fwp.example:8080/rules',
  ],
  [{ type: 'web', data: 'https://' }, '', ''],
  [{ type: 'web', data: 'javascript:alert(1)' }, '', ''],
  [{ type: 'location', data: { geometry: { type: 'Point', coordinates: [1, 2] } } }, '', ''],
])('%o shows as "%s" and opens "%s"', (link, display, uri) => {
  expect(formatData(link)).toEqual({ display, uri });
});
