import { isNewer } from './appStore/isNewer';
import { checkPermission, requestPermission } from './device/permissions';
import { randomId } from './randomId';
import { simulation } from './simulator';
import { relocateFile } from './storage/relocateFile';

test.each([
  ['1.10', '1.9.2', true],
  ['2', '1.99', true],
  ['1.2', '1.2.0', false],
  ['1.2.3', '1.2.4', false],
])('version %s is newer than %s: %s', (version, than, newer) => expect(isNewer(version, than)).toBe(newer));

test("a file is found after an update has moved the app's folder", () => {
  const today = 'file:///var/mobile/Containers/Data/Application/NEW/Documents';
  const old = 'file:///var/mobile/Containers/Data/Application/OLD/Documents/a%20$1.jpg';
  expect(relocateFile(old, today)).toBe(`${today}/a%20$1.jpg`);
  const photos = (folder: string) =>
    JSON.stringify(
      ['b', 'c'].map((name) => ({ uri: folder.replace('Documents', `Library/Caches/${name}`) })),
    );
  expect(relocateFile(photos(old), today)).toBe(photos(`${today}/a%20$1.jpg`));
  expect(relocateFile('file:///data/user/0/app/files/a.jpg', today)).toBe(
    'file:///data/user/0/app/files/a.jpg',
  );
});

test('ids are random UUIDs of version 4', () => {
  const ids = Array.from({ length: 50 }, randomId);
  expect(new Set(ids).size).toBe(50);
  for (const id of ids)
    expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});

test('a simulated user is asked until the answer is final', async () => {
  simulation.setState({ permissions: { camera: 'denied' }, answers: { camera: 'blocked' } });
  expect(await checkPermission('camera')).toBe('denied');
  expect(await requestPermission('camera')).toBe('blocked');
  simulation.setState({ answers: { camera: 'granted' } });
  expect(await requestPermission('camera')).toBe('blocked');
});
