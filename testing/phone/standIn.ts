// oxlint-disable typescript/no-explicit-any -- it stands in for every native module
import { createContext, runInContext } from 'node:vm';

/** The globals of the app. It has an `Object` and an `Array` of its own. */
export const app: any = createContext({});
const plain = runInContext('Object.prototype', app);

/** Makes an object of ours one that the app takes for a plain object. */
export const adopt = <Value>(value: Value): Value => {
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
  Object.setPrototypeOf(value, plain);
  Object.values(value).forEach(adopt);
  return value;
};

type Listener = (...values: unknown[]) => void;

/** What Expo's native objects have in common. */
export class Emitter {
  private listeners = new Map<string, Set<Listener>>();
  addListener(name: string, listener: Listener) {
    this.listeners.set(name, (this.listeners.get(name) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.listeners.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.listeners.delete(name);
  }
  emit(name: string, ...values: unknown[]) {
    for (const listener of this.listeners.get(name) ?? []) listener(...values);
  }
  release() {}
}

const madeUp = (name: string) => {
  if (name === 'getConstants') return () => ({});
  if (/^[A-Z\d_]+$/.test(name)) return name;
  if (!/^[A-Z]/.test(name)) return async () => undefined;
  return class extends Emitter {
    constructor() {
      super();
      return standIn(this);
    }
  };
};

/** A native module with the given members. Any other function does nothing, and any other class is as empty. */
export const standIn = (members: object = {}): any =>
  new Proxy(adopt(members) as any, {
    get(target, name) {
      if (typeof name === 'symbol' || name in target || /^(then|toJSON|_|\$\$)/.test(name))
        return target[name];
      return (target[name] = madeUp(name));
    },
  });

/** All modules by their names, each made at its first use. */
export const modules = (known: Record<string, object | null>, base?: () => object) =>
  new Proxy({} as Record<string, any>, {
    get: (made, name: string) =>
      (made[name] ??=
        known[name] === null ? undefined : standIn(base ? Object.assign(base(), known[name]) : known[name])),
  });
