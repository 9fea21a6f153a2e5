import { getAppState, onAppStateChange } from './appState';

/** Works at once and then every second, but only while the user may look. Returns the function that ends it. */
export const everySecondInView = (work: () => void) => {
  let timer: ReturnType<typeof setInterval> | undefined;
  const follow = () => {
    clearInterval(timer);
    if (getAppState() !== 'active') return;
    work();
    timer = setInterval(work, 1000);
  };
  follow();
  const stopFollowing = onAppStateChange(follow);
  return () => {
    stopFollowing();
    clearInterval(timer);
  };
};
