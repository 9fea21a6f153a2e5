import {
  areValidCoordinates,
  hasUsableUserLocationCoordinates,
  isValidPointGeometry,
  waitForValidCoordinates,
} from './coordinates';

test.each([
  [[10, 20, 99], true],
  [[0, 0], true],
  [[180, -90], true],
  [[45, -111.5], false], // the wrong way round
  [[10, Number.NaN], false],
  [['10', 20], false],
  [[10], false],
  [null, false],
])('%o are coordinates: %o', (value, valid) => {
  expect(areValidCoordinates(value)).toBe(valid);
  expect(isValidPointGeometry({ type: 'Point', coordinates: value })).toBe(valid);
  expect(isValidPointGeometry({ type: 'LineString', coordinates: value })).toBe(false);
});

test('a phone at 0, 0 knows no position', () => {
  expect(hasUsableUserLocationCoordinates([0, 0])).toBe(false);
  expect(hasUsableUserLocationCoordinates([0, 1])).toBe(true);
});

test('waits for a position, but not for ever', async () => {
  vi.useFakeTimers();
  let position: unknown;
  const found = waitForValidCoordinates(() => position);
  await vi.advanceTimersByTimeAsync(1000);
  position = [1, 2];
  await vi.advanceTimersByTimeAsync(200);
  await expect(found).resolves.toEqual([1, 2]);

  const never = waitForValidCoordinates(() => undefined);
  await vi.advanceTimersByTimeAsync(3000);
  await expect(never).resolves.toBeNull();

  const asked = vi.fn<() => undefined>();
  await waitForValidCoordinates(asked, { timeoutMs: 0 });
  expect(asked).toHaveBeenCalledOnce();
  vi.useRealTimers();
});
