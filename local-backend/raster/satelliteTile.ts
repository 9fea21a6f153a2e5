import { latitudeAt } from './mercator';
import { hash, noise } from './noise';
import { encodePng } from './png';
import { terrain } from './terrain';

/** What the land looks like from above, as red, green and blue. */
const colors = {
  dryGrass: [139, 130, 92],
  greenGrass: [98, 112, 62],
  field: [84, 117, 52],
  forest: [44, 62, 38],
  rock: [134, 126, 115],
  snow: [236, 240, 244],
} as const;

const rise = (value: number, low: number, high: number) => {
  const t = Math.max(0, Math.min(1, (value - low) / (high - low)));
  return t * t * (3 - 2 * t);
};

/** An aerial picture drawn from the relief: fields in the valleys, then forest, rock and snow. */
export const satelliteTile = (z: number, x: number, y: number, size: number): Promise<Buffer> => {
  const heights = terrain(z, x, y, size);
  const side = size + 2;
  const metres = (Math.cos((latitudeAt(z, y + 0.5) * Math.PI) / 180) * 40_075_017) / 2 ** z / size;
  // Noise is laid out over the whole world, so that neighbouring tiles fit together.
  const scale = 2 ** (15 - z);
  const fine = Math.min(1, 2 ** (z - 11));
  const pixels = new Uint8Array(size * size * 3);

  for (let row = 0, at = 0; row < size; row++) {
    const v = (y + row / size) * scale;
    for (let column = 0; column < size; column++, at += 3) {
      const u = (x + column / size) * scale;
      const here = (row + 1) * side + column + 1;
      const height = heights[here]!;
      const east = (heights[here + 1]! - heights[here - 1]!) / (2 * metres);
      const south = (heights[here + side]! - heights[here - side]!) / (2 * metres);
      const steep = Math.hypot(east, south);

      const broad = noise(u * 0.7, v * 0.7);
      const patches = noise(u * 3.1, v * 3.1) * 0.6 + noise(u * 9.7, v * 9.7) * 0.4;
      const grain = noise(u * 41, v * 41) - 0.5;

      // Forest likes heights between valley and tree line, and slopes that face north.
      const ragged = height + (patches - 0.5) * 700 + (broad - 0.5) * 300;
      const forest =
        rise(ragged, 1650, 1950) * (1 - rise(ragged, 2750, 2950)) * rise(patches + south * 0.9, 0.3, 0.5);
      const rock = Math.max(rise(ragged, 2750, 3050), rise(steep, 0.55, 0.9) * 0.7);
      const snow = rise(height + (patches - 0.5) * 500 + south * 250, 3050, 3350);
      const flat = (1 - rise(steep, 0.015, 0.05)) * (1 - rise(height, 1650, 1900));

      // Irrigated circles and rectangles, cut out where the valley floor is flat.
      const [fieldX, fieldY] = [u * 1.9, v * 1.9];
      const plot = hash(Math.floor(fieldX), Math.floor(fieldY));
      const radius = Math.hypot(fieldX - Math.floor(fieldX) - 0.5, fieldY - Math.floor(fieldY) - 0.5);
      const farmed = flat * rise(broad, 0.4, 0.6) * (plot > 0.65 ? 1 - rise(radius, 0.44, 0.47) : plot * 0.6);

      const light = 1 + Math.max(-0.62, Math.min(0.5, (east + south) * 0.9)) + grain * 0.22 * fine;
      for (let k = 0; k < 3; k++) {
        let color = colors.dryGrass[k]! + (colors.greenGrass[k]! - colors.dryGrass[k]!) * patches;
        color += (colors.field[k]! - color) * farmed * 0.85;
        color += (colors.forest[k]! - color) * forest;
        color += (colors.rock[k]! - color) * rock;
        color += (colors.snow[k]! - color) * snow;
        pixels[at + k] = Math.max(0, Math.min(255, color * light));
      }
    }
  }
  return encodePng(pixels, size);
};
