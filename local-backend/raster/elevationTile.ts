import { encodePng } from './png';
import { terrain } from './terrain';

/** Height in steps of 0.1 m above -10,000 m, spread over red, green and blue. */
export const elevationTile = (z: number, x: number, y: number, size: number): Promise<Buffer> => {
  const heights = terrain(z, x, y, size);
  const pixels = new Uint8Array(size * size * 3);
  for (let row = 0, at = 0; row < size; row++)
    for (let column = 0; column < size; column++, at += 3) {
      const value = Math.round((heights[(row + 1) * (size + 2) + column + 1]! + 10_000) * 10);
      pixels[at] = value >> 16;
      pixels[at + 1] = value >> 8;
      pixels[at + 2] = value;
    }
  return encodePng(pixels, size);
};
