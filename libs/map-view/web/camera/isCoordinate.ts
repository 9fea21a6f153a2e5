/** Whether the map can go there. Anything else makes MapLibre throw. */
export const isCoordinate = (value: unknown): value is [number, number] =>
  Array.isArray(value) &&
  Number.isFinite(value[0]) &&
  Number.isFinite(value[1]) &&
  Math.abs(value[1] as number) <= 90;
