// Runs the bundles of both phone systems without a phone, and makes their native projects. See docs/testing.md.
import { phoneTestBundle } from './bundles.mjs';
import { fail, tool } from './commands.mjs';
import { runSteps } from './steps.mjs';

const walk = async (system, brand, ...poor) => {
  const failed = await runSteps([phoneTestBundle(system, brand)]);
  if (failed.length > 0) return failed;
  const args = tool('tsx', 'testing/phone/walk.ts', system, brand);
  const name = `every screen of ${brand} on ${system}`;
  return runSteps([
    { name, args, shown: true },
    ...poor.map((POOR) => ({ name: `${name}, with ${POOR}`, args, env: { POOR }, shown: true })),
  ]);
};
const failed = await Promise.all([
  // A real server may answer less than the local backend: see local-backend/graphql/poorAnswers.ts.
  walk('android', 'tandrel', 'gaps', 'missing', 'texts'),
  walk('ios', 'tandrel'),
  // For the catch journal, which only this brand has.
  walk('android', 'quillmere'),
  runSteps([{ name: 'native projects', args: ['scripts/prebuild.mjs'] }]),
]);
if (failed.flat().length > 0) fail(`Failed: ${failed.flat().join(', ')}.`);
