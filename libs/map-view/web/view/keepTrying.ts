import { onComeBack } from '@libs/data-access/client/onComeBack';
import { isOnline } from '@libs/platform/network/connectivity';

const FIRST_WAIT_MS = 2000;
const LONGEST_WAIT_MS = 30_000;

/**
 * For what MapLibre asks for only once: a base style, where a source's tiles are, or a tile. Loads again some time
 * after each failure, and at once when the signal or the user comes back, until it is stopped.
 */
export const keepTrying = (load: () => void) => {
  let wait = FIRST_WAIT_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const again = () => {
    clearTimeout(timer);
    if (isOnline()) load();
  };
  const stopListening = onComeBack(again);
  return {
    failed: () => {
      clearTimeout(timer);
      timer = setTimeout(again, wait);
      wait = Math.min(wait * 2, LONGEST_WAIT_MS);
    },
    stop: () => {
      clearTimeout(timer);
      stopListening();
    },
  };
};
