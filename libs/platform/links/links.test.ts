import { isAllowedLink } from './allowedLinks';
import { onLink, openLink } from './links';

test.each([
  ['https://example.org/a', true],
  ['HTTP://example.org', true],
  ['tel:+15551234', true],
  ['mailto:a@example.org', true],
  ['tandrel://waypoint/1', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['file:///etc/passwd', false],
  ['intent://x#Intent;end', false],
  ['example.org', false],
])('%s may be opened: %s', (url, allowed) => expect(isAllowedLink(url)).toBe(allowed));

test("the app's own links come back to it", async () => {
  const seen: string[] = [];
  const stop = onLink((url) => seen.push(url));
  expect(await openLink('tandrel://waypoint/1')).toBe(true);
  stop();
  await openLink('tandrel://waypoint/2');
  expect(seen).toEqual(['tandrel://waypoint/1']);
});
