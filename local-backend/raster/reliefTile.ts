/*
 * Tints a single land colour by slope: heights, read with one extra pixel on every side, give each
 * pixel its brightness, and the result is encoded as a PNG.
 */
import type { Look } from '../styles/looks';
import { metresPerPixel } from './mercator';
import { encodePng } from './png';
import { terrain } from './terrain';

/** Shaded land in the colours of a drawn map, for still pictures. */
export const reliefTile = (z: number, x: number, y: number, size: number, look: Look): Promise<Buffer> => {
  const heights = terrain(z, x, y, size);
  const side = size + 2;
  const metres = metresPerPixel(z, y, size);
  const land = Buffer.from(look.land.slice(1), 'hex');
  const pixels = new Uint8Array(size * size * 3);
  for (let row = 0, at = 0; row < size; row++)
    for (let column = 0; column < size; column++, at += 3) {
      const here = (row + 1) * side + column + 1;
      // Positive where the ground rises to the south-east, so slopes facing north-west turn
      // lighter.
      const fall = heights[here + 1]! - heights[here - 1]! + heights[here + side]! - heights[here - side]!;
      const light = 1 + Math.max(-0.5, Math.min(0.2, (fall / metres) * 0.6 * look.relief.depth));
      // A Uint8Array wraps round: 240 * 1.2 = 288 would be stored as 32.
      for (let k = 0; k < 3; k++) pixels[at + k] = Math.min(255, land[k]! * light);
    }
  return encodePng(pixels, size);
};
