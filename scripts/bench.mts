// Measures what the user waits for: `npm run bench`, or `BENCH=start npm run bench` for one file of scripts/bench.
// It only tells, and never fails a build.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { cpus } from 'node:os';

const files = readdirSync('scripts/bench').filter(
  (file) => file.endsWith('.mts') && file.startsWith(process.env.BENCH ?? ''),
);

console.log(`\nMedians on ${cpus().length} processors, the map drawn without a graphics card.`);
// One after the other, each in a process of its own: none may slow the next.
for (const file of files) {
  console.log(`\n${file.replace('.mts', '')}`);
  const { status } = spawnSync(process.execPath, ['--import', 'tsx', `scripts/bench/${file}`], {
    stdio: 'inherit',
    timeout: 900_000, // what waits within a page has no limit of its own
  });
  if (status !== 0) console.log('  could not be measured');
}
