/*
 * Draws one weather field as a tile with transparency. Strengths are worked out on a coarse grid,
 * blended for each pixel and only then looked up in the colour ramp, so that values in between get
 * the ramp's own colours.
 */
import { latitudeAt, longitudeAt } from './mercator';
import { encodePng } from './png';
import { hoursOf, ramp, strength } from './weather';

const size = 512;
/** Weather is soft: it is worked out at each 8th pixel and blended between. */
const step = 8;
/**
 * 65 points for 64 steps: the last ones lie where the next tile begins, so the last pixels can
 * blend too.
 */
const points = size / step + 1;

export const weatherTile = (
  z: number,
  x: number,
  y: number,
  field: string,
  time: string,
): Promise<Buffer> => {
  const hours = hoursOf(time);
  const values = Float32Array.from({ length: points * points }, (_, i) =>
    strength(
      field,
      hours,
      longitudeAt(z, x + (i % points) / (points - 1)),
      latitudeAt(z, y + Math.floor(i / points) / (points - 1)),
    ),
  );
  const colors = ramp(field);
  const pixels = new Uint8Array(size * size * 4);
  for (let row = 0, at = 0; row < size; row++) {
    const t = (row % step) / step;
    for (let column = 0; column < size; column++, at += 4) {
      const s = (column % step) / step;
      const here = Math.floor(row / step) * points + Math.floor(column / step);
      const upper = values[here]! * (1 - s) + values[here + 1]! * s;
      const lower = values[here + points]! * (1 - s) + values[here + points + 1]! * s;
      // Rounded before the step is turned into a byte offset: strength 0.5 gives step 128, byte
      // 512.
      const color = Math.round((upper * (1 - t) + lower * t) * 255) * 4;
      for (let k = 0; k < 4; k++) pixels[at + k] = colors[color + k]!;
    }
  }
  return encodePng(pixels, size);
};
