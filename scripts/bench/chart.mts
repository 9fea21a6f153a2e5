// A gauge's chart of five years of readings, and a finger on it.
import { openApp } from '../../e2e/support/openApp';
import { openBrowser } from '../openBrowser';
import { ms, tell } from './support/figures';

const POINTS = 40_000;
const FIVE_YEARS = 1825 * 86_400_000;
const historical = Array.from({ length: POINTS }, (_, index) => ({
  date: new Date(Date.now() - FIVE_YEARS * (1 - index / POINTS)).toISOString(),
  flow: 900 + 600 * Math.sin(index / 1300) + (index % 50),
  gageHeight: 3 + Math.sin(index / 1300),
  temperature: 10,
}));

const browser = await openBrowser();
const page = await browser.newPhone();
await page.route('**/api', (route) =>
  route.request().postDataJSON().operationName === 'FlowStation'
    ? route.fulfill({ json: { data: { flowSite: { __typename: 'FlowSite', forecast: [], historical } } } })
    : route.fallback(),
);
await openApp(page, { path: '/myWaters' });
await page.getByRole('button', { name: 'Show Chart' }).first().click();
await page.getByRole('button', { name: 'Select time range' }).click();
await page.getByRole('radio', { name: 'Last 5 years' }).click();
const chart = page.getByRole('img', { name: /^Chart of the last 1825 days/ });
await chart.locator('path').first().waitFor({ state: 'attached' });
await page.getByRole('radio').first().waitFor({ state: 'detached' });

// Another measure makes all of it anew from the 40,000 records: series, thinning, scales and paths.
const drawing = await page
  .getByRole('button', { name: /^Gage height/ })
  .first()
  .evaluate(async (pill: HTMLElement) => {
    const start = performance.now();
    pill.click();
    await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
    return performance.now() - start;
  });
tell('a chart of 40,000 readings is drawn in', ms(drawing));

const changes = await chart.locator('svg').evaluateHandle((svg) => {
  const seen: MutationRecord[] = [];
  new MutationObserver((records) => seen.push(...records)).observe(svg, {
    subtree: true,
    attributes: true,
    childList: true,
  });
  return seen;
});
const { x, y, width } = (await chart.boundingBox())!;
await page.mouse.move(x + 10, y + 100);
await page.mouse.down();
await page.mouse.move(x + width - 40, y + 100, { steps: 60 });
await page.mouse.up();
tell('changes to its drawing while it is scrubbed', String(await changes.evaluate((seen) => seen.length)));
await browser.close();
