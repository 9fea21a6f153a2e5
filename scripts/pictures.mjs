// Draws the built-in pictures anew: `npm run pictures`, or `npm run pictures pois/td map` for some of them.
import './nodeVersion.mjs';
import { chromium } from './chromium.mjs';
import { startNode, tool } from './commands.mjs';

const args = tool('tsx', 'libs/ui/assets/draw/index.ts', ...process.argv.slice(2));
startNode(args, { env: { CHROMIUM_PATH: chromium() }, stdio: 'inherit' }).on('exit', (status) => {
  process.exitCode = status ?? 1;
});
