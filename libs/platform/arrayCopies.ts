/* oxlint-disable no-extend-native, unicorn/no-array-sort, unicorn/no-array-reverse */
const copies = {
  toSorted<Item>(this: Item[], compare?: (one: Item, other: Item) => number) {
    return this.slice().sort(compare);
  },
  toReversed<Item>(this: Item[]) {
    return this.slice().reverse();
  },
};

/** Of all that this app uses of JavaScript, the phones' engines lack only these; they must load before the rest. */
for (const [name, value] of Object.entries(copies))
  if (!(name in Array.prototype))
    Object.defineProperty(Array.prototype, name, { value, writable: true, configurable: true });
