import { isOnline } from '@libs/platform/network/connectivity';
import { within } from '@libs/platform/pause';

/** With a good signal the server answers within this. */
const PATIENCE_MS = 2000;

/** For a journalled write that the user's next step builds on: waits a moment for a refusal, and never for a signal. */
export const isRefusedSoon = async (answered: Promise<unknown>, patience = PATIENCE_MS) => {
  const isRefused = answered.then(
    () => false,
    () => true,
  );
  return !!(await within(isOnline() ? patience : 0, isRefused));
};
