import type { Coordinates } from '@libs/common/geo/coordinates';
import { getCurrentPosition, getLastKnownPosition } from '@libs/platform/location/position';
import { within } from '@libs/platform/pause';

/** Under trees or in a canyon a phone may look for a long time. */
const PATIENCE_MS = 30_000;

/** Where the user is, or was a moment ago. Fails when the phone can't tell. */
export const findUserNow = async (): Promise<Coordinates> => {
  const found = await within(PATIENCE_MS, getCurrentPosition({ accuracy: 'medium' }));
  const position = found ?? (await getLastKnownPosition());
  if (!position) throw new Error('The phone finds no position.');
  return [position.coords.longitude, position.coords.latitude];
};
