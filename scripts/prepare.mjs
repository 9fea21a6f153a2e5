import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { fail, runNode, tool } from './commands.mjs';
import { installPackages } from './packages.mjs';

const region = 'local-backend/region';

/** Expo's configuration reads the app's settings, from the environment and from .env files. */
const checkSettings = async () => {
  const { ok, output } = await runNode(tool('expo', 'config', '--json'), { EXPO_OFFLINE: '1' });
  if (!ok) fail(/^EXPO_PUBLIC_\w+ is .*$/m.exec(output)?.[0] ?? output);
};

const newest = (folder, skipped) =>
  Math.max(
    0,
    ...readdirSync(folder, { recursive: true })
      .filter((file) => !skipped || !file.startsWith(skipped))
      .map((file) => statSync(join(folder, file)).mtimeMs),
  );

/** Made anew when the code that makes it has changed. */
const sampleRegionIsFresh = () =>
  existsSync(`${region}/out`) && newest(`${region}/out`) > newest(region, 'out');

const must = async (args) => {
  const { ok, output } = await runNode(args);
  if (!ok) fail(output);
};

/** What is made rather than kept: types from the GraphQL schema, and the sample region. */
const generate = async () => {
  await Promise.all([must(tool('graphql-codegen')), sampleRegionIsFresh() || must([`${region}/build.mjs`])]);
};

/** Everything that a fresh clone lacks. */
export const prepare = async () => {
  await installPackages();
  await checkSettings();
  await generate();
};
