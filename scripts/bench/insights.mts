// All insights over a long journal, and how much of a long gallery is drawn.
import { openApp } from '../../e2e/support/openApp';
import { catches } from '../../local-backend/graphql/data/catches';
import * as names from '../../src/journal/insights/buckets/names';
import * as sky from '../../src/journal/insights/buckets/sky';
import * as times from '../../src/journal/insights/buckets/times';
import * as water from '../../src/journal/insights/buckets/water';
import * as wind from '../../src/journal/insights/buckets/wind';
import type { Catch } from '../../src/journal/model/catches';
import { openBrowser } from '../openBrowser';
import { serveApp } from '../serveApp';
import { ms, tell, timed } from './support/figures';

const samples = catches.all();
const journal = Array.from({ length: 5000 }, (_, index) => ({
  ...samples[index % samples.length],
  uuid: `catch-${index}`,
})) as Catch[];

const insights = [
  times.extractCatchesByMonth,
  times.extractCatchesByTimeOfDay,
  wind.extractWindSpeedData,
  wind.extractWindDirectionData,
  sky.extractCatchesByAirPressure,
  sky.extractCatchesByCloudCover,
  sky.extractMoonPhaseData,
  names.extractSpeciesData,
  names.extractFlyTypeData,
  water.extractWaterTempData,
  (list: Catch[]) => water.extractGaugeBuckets(list, water.GAGE_HEIGHT),
];
const workOut = () => timed(async () => insights.map((insight) => insight(journal)));
tell('eleven insights over 5,000 catches', ms(await workOut()));
tell('the same list again', ms(await workOut()));

const browser = await openBrowser();
const page = await browser.newPhone({ baseURL: await serveApp('quillmere') });
await page.route('**/api', async (route) => {
  if (route.request().postDataJSON().operationName !== 'AllPhotos') return route.fallback();
  const { photos } = (await (await route.fetch()).json()).data;
  const many = Array.from({ length: 2000 }, (_, index) => ({
    ...photos[index % photos.length],
    uuid: `catch-${index}`,
  }));
  return route.fulfill({ json: { data: { photos: many } } });
});
await openApp(page, { path: '/journal', stored: { journalOverviewLayout: 'grid' } });
const tiles = page.getByRole('button', { name: /^Tap to (un)?favorite/ });
await tiles.first().waitFor();
await page.waitForTimeout(1000);
tell('tiles drawn of 2,000 catches', String(await tiles.count()));
await browser.close();
process.exit();
