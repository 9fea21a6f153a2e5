/** A number from 0 to 1 that looks like chance, yet is the same at every start. */
export const vary = (...seed: number[]) => {
  const wave = Math.sin(seed.reduce((sum, part, i) => sum + part * (12.9898 + i * 65.324), 1.7)) * 43758.5453;
  return wave - Math.floor(wave);
};

export const oneOf = <T>(values: readonly T[], ...seed: number[]) =>
  values[Math.floor(vary(...seed) * values.length)]!;

export const round = (value: number, digits = 0) => Number(value.toFixed(digits));
