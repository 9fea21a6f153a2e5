// oxlint-disable typescript/no-explicit-any -- the packages' inner records have no types
import { adopt, standIn } from './standIn';

const sharedValue = (first: unknown) => {
  let value = first;
  const set = (next: any) => {
    const given = typeof next === 'function' && !next.__isAnimationDefinition ? next(value) : next;
    // An animation never runs.
    if (typeof given !== 'function') value = given;
  };
  return {
    get value() {
      return value;
    },
    set value(next) {
      set(next);
    },
    get: () => value,
    set,
    modify: () => undefined,
    addListener: () => undefined,
    removeListener: () => undefined,
    _isReanimatedSharedValue: true,
  };
};

const wrap = (value: unknown) => ({ value });

/** The thread that animates on a phone. Here it runs nothing, and shared values only keep what they are given. */
export const animationGlobals = () => ({
  __workletsModuleProxy: new Proxy({} as Record<string, unknown>, {
    get(_, name: string) {
      if (name === 'createShareable') return (_runtime: number, first: unknown) => first;
      if (name === 'createSerializableObject')
        return (members: Record<string, any>) =>
          wrap(adopt(Object.fromEntries(Object.entries(members).map(([key, each]) => [key, each?.value]))));
      if (name === 'createSerializableArray') return (items: any[]) => wrap(items.map((each) => each?.value));
      if (name === 'createSerializableNull') return () => wrap(null);
      return name.startsWith('create') ? wrap : () => undefined;
    },
  }),
  __shareableGuestUnpacker: (_runtime: number, first: any) => adopt(sharedValue(first.value)),
  __synchronizableUnpacker: () => standIn({ getBlocking: () => false }),
  __reanimatedModuleProxy: standIn({ getStaticFeatureFlag: () => false, getSettledUpdates: () => [] }),
});
