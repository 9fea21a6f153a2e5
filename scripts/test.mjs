import './nodeVersion.mjs';
import { bundle, fishingBundle } from './bundles.mjs';
import { chromium } from './chromium.mjs';
import { fail, tool } from './commands.mjs';
import { installPackages } from './packages.mjs';
import { freePort } from './ports.mjs';
import { prepare } from './prepare.mjs';
import { codeSize } from './sizes.mjs';
import { runSteps } from './steps.mjs';

const start = performance.now();
await installPackages();
const browser = chromium();
await prepare();

const phones = process.argv.includes('--native') ? [bundle('android'), bundle('ios')] : [];

const must = async (steps) => {
  const failed = await runSteps(steps);
  if (failed.length > 0) fail(`Failed: ${failed.join(', ')}. The output stands above.`);
};
await must([
  { name: 'format', args: tool('oxfmt', '--check') },
  { name: 'lint', args: tool('oxlint', '--deny-warnings') },
  { name: 'types', args: tool('tsc') },
  { name: 'unit tests', args: tool('vitest', 'run'), shown: true },
]);
// Each bundle takes all processors, which would starve the tests above.
await must([bundle('web'), fishingBundle(), ...phones]);
for (const platform of phones.length > 0 ? ['web', 'android', 'ios'] : []) {
  console.log(`${platform}: ${codeSize(platform)}`);
}
// After the bundles, which leave most of the work for these in Metro's cache.
if (phones.length > 0) await must([{ name: 'phones', args: ['scripts/phones.mjs'], shown: true }]);
// Alone: what the browser tests wait for must not depend on what else the machine does.
await must([
  {
    name: 'browser tests',
    args: tool('playwright', 'test'),
    env: {
      CHROMIUM_PATH: browser,
      E2E_PORT: String(await freePort()),
      E2E_FISHING_PORT: String(await freePort()),
    },
    shown: true,
  },
]);
console.log(`All checks passed in ${Math.round((performance.now() - start) / 1000)} s.`);
