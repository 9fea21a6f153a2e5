import { hash, noise } from '../../raster/noise';

/** Noise with ever finer noise added: what makes land look like land. */
export const roughness = (x: number, y: number, octaves: number): number => {
  let sum = 0;
  let weight = 0.5;
  let scale = 1;
  for (let i = 0; i < octaves; i++) {
    sum += weight * noise(x * scale, y * scale);
    weight /= 2;
    scale *= 2.03;
  }
  return sum;
};

/** One for each id of a kind. */
export const uuid = (kind: number, id: number): string => {
  const digits = [0, 1, 2, 3]
    .map((part) => Math.floor(hash(id * 7 + part, 991 + kind) * 4294967296).toString(16))
    .map((part) => part.padStart(8, '0'))
    .join('');
  const groups = [digits.slice(0, 8), digits.slice(8, 12), `4${digits.slice(13, 16)}`];
  return [...groups, `a${digits.slice(17, 20)}`, digits.slice(20, 32)].join('-');
};
