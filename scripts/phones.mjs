// Runs the bundles of both phone systems without a phone, and makes their native projects. See docs/testing.md.
import { mkdirSync } from 'node:fs';

import { phoneTestBundle } from './bundles.mjs';
import { fail, tool } from './commands.mjs';
import { runSteps } from './steps.mjs';

mkdirSync('dist/phones', { recursive: true });
const walk = async (system, brand) => {
  const failed = await runSteps([phoneTestBundle(system, brand)]);
  if (failed.length > 0) return failed;
  return runSteps([
    {
      name: `every screen of ${brand} on ${system}`,
      args: tool('tsx', 'testing/phone/walk.ts', system, brand),
      shown: true,
    },
  ]);
};
const failed = await Promise.all([
  walk('android', 'tandrel'),
  walk('ios', 'tandrel'),
  // For the catch journal, which only this brand has.
  walk('android', 'quillmere'),
  runSteps([{ name: 'native projects', args: ['scripts/prebuild.mjs'] }]),
]);
if (failed.flat().length > 0) fail(`Failed: ${failed.flat().join(', ')}.`);
