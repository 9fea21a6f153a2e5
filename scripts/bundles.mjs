import { mkdirSync } from 'node:fs';

import { tool } from './commands.mjs';

const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

// The browser build is for tests and measurements, and finds its backend where it came from.
const forTests = { EXPO_PUBLIC_BACKEND: '/', EXPO_PUBLIC_TEST_HANDLES: 'on', EXPO_PUBLIC_BRAND: 'tandrel' };

/** The step that makes one platform's bundle in dist/. */
export const bundle = (platform) => ({
  name: `${platform} bundle`,
  args: [
    ...tool('expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`),
    // The debug data then goes into the map, and the bytecode is as large as a release's.
    ...(platform === 'web' ? [] : ['--source-maps']),
  ],
  env: { ...quiet, ...(platform === 'web' && forTests) },
});

/** The step that makes the browser build of the fishing brand, whose journal has tests of its own. */
export const fishingBundle = () => ({
  name: 'web bundle of the fishing brand',
  args: tool('expo', 'export', '--platform', 'web', '--output-dir', 'dist/web-quillmere'),
  env: { ...quiet, ...forTests, EXPO_PUBLIC_BRAND: 'quillmere' },
});

/**
 * The step that makes the bundle which testing/phone runs: a release, as readable JavaScript. The brand "bare" is a map
 * alone.
 */
export const phoneTestBundle = (platform, brand) => {
  mkdirSync('dist/phones', { recursive: true });
  return {
    name: `${platform} test bundle of ${brand}`,
    args: tool(
      'expo',
      'export:embed',
      '--platform',
      platform,
      '--dev=false',
      '--minify=false',
      `--entry-file=testing/phone/${brand === 'bare' ? 'bareMap.tsx' : 'entry.ts'}`,
      `--bundle-output=dist/phones/${platform}-${brand}.js`,
    ),
    env: { ...quiet, ...(brand !== 'bare' && { EXPO_PUBLIC_BRAND: brand }) },
  };
};
