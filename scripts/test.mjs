import { chromium, generate, installPackages, must } from './setup.mjs';

const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

const step = (name, work) => {
  const start = performance.now();
  work();
  console.log(`-- ${name}: ${((performance.now() - start) / 1000).toFixed(1)} s`);
};
const check = (...command) => step(command.slice(0, 2).join(' '), () => must('npx', command));

step('install', installPackages);
step('generate', generate);
check('oxfmt', '--check');
check('oxlint', '--deny-warnings');
check('tsc');
check('vitest', 'run');
for (const platform of process.argv.includes('--native') ? ['web', 'android', 'ios'] : ['web']) {
  step(`export ${platform}`, () =>
    must('npx', ['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`], {
      ...quiet,
      ...(platform === 'web' && { EXPO_PUBLIC_BACKEND: '/', EXPO_PUBLIC_TEST_HANDLES: 'on' }),
    }),
  );
}
step('playwright', () => must('npx', ['playwright', 'test'], { CHROMIUM_PATH: chromium() }));
