import { tool } from './commands.mjs';

// The browser build is for tests and measurements, and finds its backend where it came from.
const forTests = { EXPO_PUBLIC_BACKEND: '/', EXPO_PUBLIC_TEST_HANDLES: 'on' };

/** The step that makes one platform's bundle in dist/. */
export const bundle = (platform) => ({
  name: `${platform} bundle`,
  args: [
    ...tool('expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`),
    // The debug data then goes into the map, and the bytecode is as large as a release's.
    ...(platform === 'web' ? [] : ['--source-maps']),
  ],
  background: platform !== 'web',
  env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...(platform === 'web' && forTests) },
});
