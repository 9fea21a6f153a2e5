/** Changes a file of the generated projects, which may read differently after an upgrade. */
export const replaceIn = (file: string, from: string, to: string) => {
  if (!file.includes(from)) throw new Error(`The phone projects no longer contain ${from}.`);
  return file.replace(from, to);
};
