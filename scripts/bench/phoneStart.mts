// The work of a phone before it has the map, as a multiple of what a bare map costs: so no machine matters.
import { execFile } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { deserialize, serialize } from 'node:v8';

import { median, tell } from './support/figures';

const ROUNDS = 5;
const MORE_CATCHES = '450';
/** As much as the app stores of its GraphQL cache. */
const FULL = 7_900_000;

const folder = mkdtempSync(join(tmpdir(), 'starts-'));
process.on('exit', () => rmSync(folder, { recursive: true }));
const run = async (step: 'record' | 'measure', brand: string, name: string, ...more: string[]) => {
  // Phones have no compiler at run time either.
  const flags = step === 'measure' ? ['--jitless'] : [];
  const file = join(folder, name);
  const args = [
    ...flags,
    '--import',
    'tsx',
    'testing/phone/startOnce.ts',
    step,
    'android',
    brand,
    file,
    ...more,
  ];
  return Number((await promisify(execFile)(process.execPath, args)).stdout);
};

/** The same records again and again, under other names. */
const fillCache = (name: string) => {
  const file = join(folder, name);
  const kept = deserialize(readFileSync(file));
  const { values } = kept.stores.get('large');
  const cache = JSON.parse(values.get('apollo-cache-persist'));
  const records = Object.entries(cache).filter(([id]) => id.includes(':'));
  const rounds = FULL / JSON.stringify(Object.fromEntries(records)).length;
  for (let round = 1; round < rounds; round += 1)
    for (const [id, record] of records) cache[`${id}-${round}`] = record;
  values.set('apollo-cache-persist', JSON.stringify(cache));
  writeFileSync(file, serialize(kept));
};

const starts = [
  { brand: 'tandrel', name: 'Tandrel, sample user', limit: 3.2 },
  { brand: 'tandrel', name: 'Tandrel, 495 catches', limit: 3.2, more: [MORE_CATCHES] },
  { brand: 'tandrel', name: 'Tandrel, full GraphQL cache', limit: 4.5, isFull: true },
  { brand: 'quillmere', name: 'Quillmere, sample user', limit: 3.2 },
  { brand: 'quillmere', name: 'Quillmere, 495 catches', limit: 3.2, more: [MORE_CATCHES] },
  { brand: 'quillmere', name: 'Quillmere, full GraphQL cache', limit: 4.5, isFull: true },
];
await Promise.all(
  starts.map(async ({ brand, name, more = [], isFull }) => {
    await run('record', brand, name, ...more); // signs in
    await run('record', brand, name, ...more);
    if (isFull) fillCache(name);
  }),
);

const all = [{ brand: 'bare', name: 'bare' }, ...starts];
const works = new Map(all.map(({ name }) => [name, [] as number[]]));
// In turn, so that a busy moment strikes them all. The first round compiles the code.
for (let round = 0; round <= ROUNDS; round += 1)
  for (const { brand, name } of all) {
    const work = await run('measure', brand, name);
    if (round > 0) works.get(name)!.push(work);
  }
const bare = median(works.get('bare')!);
for (const { name, limit } of starts)
  tell(
    `work before the map: ${name}`,
    `${(median(works.get(name)!) / bare).toFixed(1)} times a bare map (limit ${limit})`,
  );
