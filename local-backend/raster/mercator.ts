/** The longitude of a column in the map's world of 2^z tiles a side. */
export const longitudeAt = (z: number, x: number) => (x / 2 ** z) * 360 - 180;

export const latitudeAt = (z: number, y: number) =>
  (Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / 2 ** z))) * 180) / Math.PI;

export const columnAt = (z: number, longitude: number) => ((longitude + 180) / 360) * 2 ** z;

export const rowAt = (z: number, latitude: number) =>
  ((1 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI) / 2) * 2 ** z;

/** In the middle of a row of tiles that are `size` pixels wide. */
export const metresPerPixel = (z: number, y: number, size: number) =>
  (Math.cos((latitudeAt(z, y + 0.5) * Math.PI) / 180) * 40_075_017) / 2 ** z / size;
