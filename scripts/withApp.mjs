// Runs a script against the browser build: node scripts/withApp.mjs SCRIPT [PLATFORM, "fishing" or "starts", whose bundles it needs too]…
import './nodeVersion.mjs';
import { bundle, fishingBundle, phoneTestBundle } from './bundles.mjs';
import { chromium } from './chromium.mjs';
import { fail, startNode } from './commands.mjs';
import { installPackages } from './packages.mjs';
import { freePort } from './ports.mjs';
import { prepare } from './prepare.mjs';
import { runSteps } from './steps.mjs';

const [script, ...platforms] = process.argv.slice(2);
await installPackages();
const browser = chromium();
await prepare();
const special = {
  fishing: [fishingBundle()],
  starts: ['tandrel', 'quillmere', 'bare'].map((brand) => phoneTestBundle('android', brand)),
};
const failed = await runSteps(['web', ...platforms].flatMap((name) => special[name] ?? bundle(name)));
if (failed.length > 0) fail(`Failed: ${failed.join(', ')}.`);

const port = await freePort();
const address = `http://127.0.0.1:${port}`;
const tsx = (file, env, output) =>
  startNode(['--import', 'tsx', file], { env, stdio: ['ignore', output, 'inherit'] });

tsx('local-backend/index.ts', { PORT: String(port), WEB_ROOT: 'dist/web' }, 'ignore').on('exit', () =>
  fail('The local backend has ended.'),
);
const answers = () =>
  fetch(address).then(
    () => true,
    () => false,
  );
while (!(await answers())) await new Promise((done) => setTimeout(done, 100));
tsx(script, { APP: address, CHROMIUM_PATH: browser }, 'inherit').on('exit', (status) =>
  process.exit(status ?? 1),
);
