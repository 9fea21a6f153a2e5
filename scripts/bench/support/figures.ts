export const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
export const ms = (value: number) => `${Math.round(value)} ms`;
export const timed = async (work: () => Promise<unknown>) => {
  const start = performance.now();
  await work();
  return performance.now() - start;
};

/** One line of the bench's output. */
export const tell = (what: string, figure: string) => console.log(`  ${what.padEnd(56)}  ${figure}`);
