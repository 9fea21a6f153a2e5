/** Chance that is the same in every run: everything here follows from whole numbers alone. */

/** From 0 to 1, by a pair of whole numbers. */
export const hash = (x: number, y: number): number => {
  let h = (Math.imul(x, 374761393) + Math.imul(y, 668265263)) | 0;
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
};

/** From 0 to 1, changing smoothly from one whole number to the next. */
export const noise = (x: number, y: number): number => {
  const i = Math.floor(x);
  const j = Math.floor(y);
  const u = x - i;
  const v = y - j;
  const s = u * u * (3 - 2 * u);
  const t = v * v * (3 - 2 * v);
  return (
    (hash(i, j) * (1 - s) + hash(i + 1, j) * s) * (1 - t) +
    (hash(i, j + 1) * (1 - s) + hash(i + 1, j + 1) * s) * t
  );
};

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

export const pick = <T>(list: readonly T[], seed: number, salt = 0): T =>
  list[Math.floor(hash(seed, salt) * list.length)]!;

/** One for each id of a kind. */
export const uuid = (kind: number, id: number): string => {
  const digits = [0, 1, 2, 3]
    .map((part) => Math.floor(hash(id * 7 + part, 991 + kind) * 4294967296).toString(16))
    .map((part) => part.padStart(8, '0'))
    .join('');
  const groups = [digits.slice(0, 8), digits.slice(8, 12), `4${digits.slice(13, 16)}`];
  return [...groups, `a${digits.slice(17, 20)}`, digits.slice(20, 32)].join('-');
};
