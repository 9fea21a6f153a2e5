// A pan with the depths, a carrier's coverage, the fires and the endangered rivers all switched on.
import { mapIdle, mapReady } from '../../e2e/support/map';
import { openApp } from '../../e2e/support/openApp';
import { openBrowser } from '../openBrowser';
import { tell } from './support/figures';
import { describeFrames, framesOfPan } from './support/pan';

const browser = await openBrowser();
const page = await browser.newPhone();
await openApp(page, {
  stored: { OVERLAY_VISIBILITIES: '{"bathymetry":true}', POI_VISIBILITIES: '{"23":true}' },
});
await mapReady(page);

await page.getByRole('button', { name: 'Show layers drawer.' }).click();
for (const [row, name] of Object.entries({ 'Cell Coverage': 'Verizon', Weather: 'Wildfires' })) {
  await page.getByTestId('drawer').getByRole('button', { name: row }).click();
  await page.getByRole('switch', { name }).click();
  await page.getByRole('button', { name: 'Go back.' }).click();
  await page.waitForTimeout(1000); // the drawer from before slides away
}
await page.getByRole('button', { name: 'Close Drawer' }).click();
await page.getByTestId('drawer').waitFor({ state: 'hidden' });
await mapIdle(page);

tell('frames of a pan with all overlays', describeFrames(await framesOfPan(page)));
await browser.close();
