// What a long recording costs: npx tsx scripts/bench/tracking.mts
import { Track, type TrackLocation } from '../../src/routes/tracking/Track';
import { median, ms, tell, timed } from './support/figures';

const COUNT = 30_000;

const locationAt = (second: number): TrackLocation => ({
  timestamp: new Date(second * 1000).toISOString(),
  coords: {
    longitude: -111.7 + second / 1e5,
    latitude: 45.4 + Math.sin(second / 90) / 100,
    accuracy: 5,
    speed: 1.4,
  },
});

// As the phone keeps them: one text each.
const stored = Array.from({ length: COUNT }, (_, second) => JSON.stringify(locationAt(second)));
const track = new Track();
const restoring = await timed(async () => {
  for (const text of stored) track.add(JSON.parse(text));
  track.read();
});
tell('a recording of 30,000 positions is restored', ms(restoring));

const steps = [];
for (let second = COUNT; second < COUNT + 100; second += 1)
  steps.push(
    await timed(async () => {
      track.add(locationAt(second));
      track.read();
    }),
  );
tell('it takes in one more, with its line and statistics', `${median(steps).toFixed(2)} ms`);
