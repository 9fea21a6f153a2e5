import { fail, runNode, tool } from './commands.mjs';
import { installPackages } from './packages.mjs';

/** Expo's configuration reads the app's settings, from the environment and from .env files. */
const checkSettings = async () => {
  const { ok, output } = await runNode(tool('expo', 'config', '--json'), { EXPO_OFFLINE: '1' });
  if (!ok) fail(/^EXPO_PUBLIC_\w+ is .*$/m.exec(output)?.[0] ?? output);
};

const must = async (args) => {
  const { ok, output } = await runNode(args);
  if (!ok) fail(output);
};

/** What is made rather than kept: types from the GraphQL schema, and the sample region. */
const generate = async () => {
  await Promise.all([
    must(tool('graphql-codegen')),
    must(['--import', 'tsx', 'local-backend/region/build/main.ts']), // ends at once when nothing has changed
  ]);
};

/** Everything that a fresh clone lacks. */
export const prepare = async () => {
  await installPackages();
  await checkSettings();
  await generate();
};
