// Draws the built-in pictures anew: `npm run pictures`, or `npm run pictures pois/td` for a part of them.
import { chromium, must } from './setup.mjs';

must('npx', ['tsx', 'libs/ui/assets/draw/index.ts', ...process.argv.slice(2)], { CHROMIUM_PATH: chromium() });
