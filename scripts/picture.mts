// Takes the picture of the app in the README anew: `npm run picture`.
import { mapIdle, mapReady } from '../e2e/support/map';
import { openApp } from '../e2e/support/openApp';
import { openBrowser } from './openBrowser';

const browser = await openBrowser();
const page = await browser.newPhone({ deviceScaleFactor: 1.5 });
await openApp(page);
await mapReady(page);
await mapIdle(page);
await page.screenshot({ path: 'docs/map.png' });
await browser.close();
console.log('docs/map.png');
