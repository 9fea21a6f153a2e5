import { createEvent } from '@libs/platform/observable';

type Forget = () => void | Promise<void>;

const signOut = createEvent<Promise<void>[]>();

/**
 * Registers what a feature keeps of its user in memory or under keys of its own, so that nothing of it
 * reaches the next one: likes, selections, conversations. Returns the function that unregisters.
 */
export const forgetOnSignOut = (forget: Forget) =>
  // Async, so that a failure of one feature doesn't keep the others from forgetting.
  signOut.listen((running) => void running.push((async () => forget())()));

/** Completes when every feature has forgotten, then fails with the first error. */
export const forgetUser = async () => {
  const running: Promise<void>[] = [];
  signOut.send(running);
  await Promise.allSettled(running);
  await Promise.all(running);
};
