/**
 * Starts the app anew when another tab has changed a value of `keyValueStore` in a way that this one can't go on
 * with. A phone has one app and no tabs. Returns the function that ends it.
 */
export const restartWhenElsewhere = (_key: string, _isForeign: (value: string | null) => boolean) => () =>
  undefined as void;
