// All insights over a long journal, and how much of a long gallery is drawn.
import { catches } from '../../local-backend/graphql/data/catches';
import * as names from '../../src/journal/insights/buckets/names';
import * as sky from '../../src/journal/insights/buckets/sky';
import * as times from '../../src/journal/insights/buckets/times';
import * as water from '../../src/journal/insights/buckets/water';
import * as wind from '../../src/journal/insights/buckets/wind';
import type { Catch } from '../../src/journal/model/catches';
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
