import { metresPerPixel } from './mercator';
import { hash, noise } from './noise';
import { encodePng } from './png';
import { terrain } from './terrain';

/** What the land looks like from above, as red, green and blue. */
const colors = {
  dryGrass: [146, 133, 97],
  greenGrass: [103, 110, 68],
  field: [92, 120, 58],
  stubble: [170, 152, 104],
  forest: [47, 64, 42],
  rock: [138, 130, 120],
  snow: [238, 242, 246],
} as const;

const rise = (value: number, low: number, high: number) => {
  const t = Math.max(0, Math.min(1, (value - low) / (high - low)));
  return t * t * (3 - 2 * t);
};

/** Uneven between 0 and 1, from a feature's size down to its finest detail that a pixel can show. */
const uneven = (u: number, v: number, details: number) => {
  let sum = 0;
  let weights = 0;
  for (let i = 0, weight = 1; i < details; i++, weight *= 0.55) {
    sum += weight * noise(u * 2.17 ** i + i * 19, v * 2.17 ** i);
    weights += weight;
  }
  return sum / weights;
};

/** An aerial picture drawn from the relief: fields in the valleys, then forest, rock and snow. */
export const satelliteTile = (z: number, x: number, y: number, size: number): Promise<Buffer> => {
  const heights = terrain(z, x, y, size);
  const side = size + 2;
  const metres = metresPerPixel(z, y, size);
  // The pattern is laid out over the whole world, so that neighbouring tiles fit together. One step of it is
  // some 900 m wide.
  const scale = 2 ** (15 - z);
  const details = Math.max(1, Math.min(6, Math.floor(Math.log2(size / scale) + 1)));
  const near = rise(z, 9, 12);
  const contrast = 0.3 + 0.7 * rise(z, 6, 9);
  const pixels = new Uint8Array(size * size * 3);

  for (let row = 0, at = 0; row < size; row++) {
    const v = (y + row / size) * scale;
    for (let column = 0; column < size; column++, at += 3) {
      const u = (x + column / size) * scale;
      const here = (row + 1) * side + column + 1;
      const height = heights[here]!;
      const east = (heights[here + 1]! - heights[here - 1]!) / (2 * metres);
      const south = (heights[here + side]! - heights[here - side]!) / (2 * metres);
      const steep = Math.sqrt(east * east + south * south);
      const broad = noise(u * 0.012, v * 0.012) * 0.6 + noise(u * 0.05, v * 0.05) * 0.4 - 0.5;
      const patches = 0.5 + broad * 0.35 + (uneven(u * 0.45, v * 0.45, details) - 0.5) * contrast;
      const ragged = height + (patches - 0.5) * 1100;

      // Forest keeps to the heights between valley and tree line, and to slopes that face north.
      const forest =
        rise(ragged + south * 900, 1700, 2150) * (1 - rise(ragged, 2800, 3100)) * (0.75 + patches * 0.4);
      const rock = Math.max(rise(ragged, 2750, 3150), rise(steep, 0.6, 1) * 0.6);
      const snow = rise(height + (patches - 0.5) * 700 + south * 500, 2950, 3250);

      // Rectangles and irrigated circles on the flat valley floors.
      const [plotU, plotV] = [Math.floor(u * 1.3), Math.floor(v * 1.3)];
      const plot = hash(plotU, plotV);
      const [fromMiddleU, fromMiddleV] = [u * 1.3 - plotU - 0.5, v * 1.3 - plotV - 0.5];
      const radius = Math.sqrt(fromMiddleU * fromMiddleU + fromMiddleV * fromMiddleV);
      const farmed = (1 - rise(steep, 0.03, 0.07)) * (1 - rise(height, 1700, 1900)) * rise(patches, 0.4, 0.5);
      const field = farmed * (plot > 0.6 ? 1 - rise(radius, 0.43, 0.46) : plot) * (0.45 + 0.45 * near);
      const crop = plot > 0.85 || plot < 0.2 ? colors.stubble : colors.field;

      // Single trees and bushes, once they are larger than a pixel.
      const grain = z > 11 ? 1 + (noise(u * 58, v * 58) - 0.5) * (0.12 + 0.55 * Math.min(1, forest)) : 1;
      const light = grain * (1 + Math.max(-0.6, Math.min(0.45, (east + south) * 1.3)));
      for (let k = 0; k < 3; k++) {
        let color =
          colors.dryGrass[k]! + (colors.greenGrass[k]! - colors.dryGrass[k]!) * rise(patches, 0.3, 0.7);
        color += (crop[k]! - color) * field;
        color += (colors.forest[k]! - color) * Math.min(1, forest);
        color += (colors.rock[k]! - color) * rock;
        color += (colors.snow[k]! - color) * snow;
        pixels[at + k] = Math.max(0, Math.min(255, color * light));
      }
    }
  }
  return encodePng(pixels, size);
};
