import {
  AI_TOOLTIP_V2_SESSION_START as SESSION_START,
  AI_TOOLTIP_V2_SHOW_ON_NEXT_OPEN as SHOW_ON_NEXT_OPEN,
  AI_TOOLTIP_V2_SHOWN as SHOWN,
} from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';

const WAIT_MS = 240_000;
const LAUNCH_DATE = Date.parse('2025-11-10');

/**
 * When the assistant is introduced: once, after four minutes with the app. A user who leaves sooner gets it at their
 * next start.
 */
export const createTooltipSchedule = (setDue: (isDue: boolean) => void) => {
  let hasRun = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timer);
  return {
    stop,

    /** Only the first call counts. */
    start: () => {
      if (hasRun || Date.now() < LAUNCH_DATE) return;
      hasRun = true;
      if (Storage.getItem(SHOWN)) return;
      if (Storage.getItem(SHOW_ON_NEXT_OPEN) === 'true') {
        Storage.removeItem(SHOW_ON_NEXT_OPEN);
        setDue(true);
        return;
      }
      Storage.setItem(SESSION_START, String(Date.now()));
      timer = setTimeout(() => setDue(true), WAIT_MS);
    },

    leaveForeground: () => {
      stop();
      const since = Storage.getItem(SESSION_START);
      if (Storage.getItem(SHOWN) || !since) return;
      if (Date.now() - Number(since) < WAIT_MS) Storage.setItem(SHOW_ON_NEXT_OPEN, 'true');
      Storage.removeItem(SESSION_START);
    },

    dismiss: () => {
      stop();
      setDue(false);
      Storage.setItem(SHOWN, 'true');
      Storage.removeItem(SESSION_START);
      Storage.removeItem(SHOW_ON_NEXT_OPEN);
    },
  };
};
