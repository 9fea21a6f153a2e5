import { getAppState, onAppStateChange } from './appState';

/**
 * Works at once and then again after each pause, but only while the user may look: nobody sees what a hidden app does,
 * and the battery has to last. Returns the function that ends it.
 */
export const everyInView = (pauseMs: number, work: () => void) => {
  let timer: ReturnType<typeof setInterval> | undefined;
  const follow = () => {
    clearInterval(timer);
    if (getAppState() !== 'active') return;
    work();
    timer = setInterval(work, pauseMs);
  };
  follow();
  const stopFollowing = onAppStateChange(follow);
  return () => {
    stopFollowing();
    clearInterval(timer);
  };
};
