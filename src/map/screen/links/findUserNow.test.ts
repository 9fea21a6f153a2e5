import { getCurrentPosition } from '@libs/platform/location/position';

import { findUserNow } from './findUserNow';

const MINUTE = 60_000;

test.each([
  ['a position of a moment ago stands for now', 2 * MINUTE, [-111, 45]],
  ['one of yesterday does not', 24 * 60 * MINUTE, undefined],
])('%s', async (_, age, place) => {
  vi.useFakeTimers();
  const locate = vi.fn((done: (position: object) => void) =>
    done({ coords: { longitude: -111, latitude: 45 }, timestamp: Date.now() - age }),
  );
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition: locate } });
  await getCurrentPosition();
  locate.mockImplementation(() => undefined);
  const found = findUserNow().catch(() => undefined);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await found).toEqual(place);
  vi.useRealTimers();
});
