import type { Coordinates } from '@libs/common/geo/coordinates';
import { getCurrentPosition, getLastKnownPosition } from '@libs/platform/position';

/** Under trees or in a canyon a phone may look for a long time. */
const PATIENCE_MS = 30_000;

/** Where the user is, or was a moment ago. Fails when the phone can't tell. */
export const findUserNow = async (): Promise<Coordinates> => {
  const { coords } = await Promise.race([
    getCurrentPosition({ accuracy: 'medium' }),
    new Promise<null>((resolve) => setTimeout(() => resolve(null), PATIENCE_MS)),
  ]).then(async (found) => {
    const position = found ?? (await getLastKnownPosition());
    if (!position) throw new Error('The phone finds no position.');
    return position;
  });
  return [coords.longitude, coords.latitude];
};
