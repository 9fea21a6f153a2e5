import type { Coordinates } from '@libs/common/geo/coordinates';
import { getCurrentPosition, getLastKnownPosition } from '@libs/platform/location/position';
import { within } from '@libs/platform/pause';

/** Under trees or in a canyon a phone may look for a long time. */
const PATIENCE_MS = 30_000;
/** By then they may be at another river. */
const MOMENT_MS = 5 * 60_000;

/** Where the user is, or was a moment ago. Fails when the phone can't tell. */
export const findUserNow = async (): Promise<Coordinates> => {
  const found = await within(PATIENCE_MS, getCurrentPosition({ accuracy: 'medium' }));
  const last = found ? null : await getLastKnownPosition();
  const position = found ?? (last && Date.now() - Date.parse(last.timestamp) < MOMENT_MS ? last : null);
  if (!position) throw new Error('The phone finds no position.');
  return [position.coords.longitude, position.coords.latitude];
};
