import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const builder = join(import.meta.dirname, 'build');
const folder = join(import.meta.dirname, 'out');
const stamp = 'builder.txt';

/** Changes with every file of the builder. */
const fingerprint = () => {
  const hash = createHash('sha256');
  for (const file of readdirSync(builder).toSorted()) hash.update(readFileSync(join(builder, file)));
  return hash.digest('hex');
};

export const isUpToDate = () =>
  existsSync(join(folder, stamp)) && readFileSync(join(folder, stamp), 'utf8') === fingerprint();

/** Each file appears whole, since others may be reading or building the region at the same time. */
const write = (file: string, data: string | Uint8Array) => {
  const unfinished = join(folder, `${file}.${process.pid}`);
  writeFileSync(unfinished, data);
  renameSync(unfinished, join(folder, file));
};

export const saveRegion = ({ heights, ...collections }: { heights: Float32Array }) => {
  mkdirSync(folder, { recursive: true });
  for (const [name, collection] of Object.entries(collections))
    write(`${name}.json`, JSON.stringify(collection));
  write('heights.f32', new Uint8Array(heights.buffer));
  write(stamp, fingerprint());
};

export const readHeights = () =>
  new Float32Array(new Uint8Array(readFileSync(join(folder, 'heights.f32'))).buffer);

export const readCollection = <T>(name: string): T =>
  JSON.parse(readFileSync(join(folder, `${name}.json`), 'utf8'));

/** Makes the region where it is missing or older than its builder. */
export const ensureRegion = () => {
  if (!isUpToDate()) execFileSync(process.execPath, ['--import', 'tsx', join(builder, 'main.ts')]);
};
