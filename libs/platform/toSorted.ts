/* oxlint-disable no-extend-native, unicorn/no-array-sort */
/** Of all that this app uses of JavaScript, the phones' engine lacks only this; it must load before the rest. */
if (!('toSorted' in Array.prototype))
  Object.defineProperty(Array.prototype, 'toSorted', {
    value<Item>(this: Item[], compare?: (one: Item, other: Item) => number) {
      return this.slice().sort(compare);
    },
    writable: true,
    configurable: true,
  });
