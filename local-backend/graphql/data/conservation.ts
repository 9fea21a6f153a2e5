import type { Position } from 'geojson';

import type { ConservationObservation } from '../../generated/resolvers';
import { samplingSites } from '../../sampleData/samplingSites';
import { Collection, type StoredRecord } from '../store';
import { DAY } from './dates';
import { gaugeOn, measuredAt } from './measured';
import { sampleUuid } from './sampleUuid';
import { sampleUser } from './users';
import { waters } from './waters';

/** `extraNotes` and the like are kept, though nothing asks for them. */
type Observation = ConservationObservation & StoredRecord & { groupId?: string | null };

/** Of a river's site: what the water and the air were like then. */
export const measuredOn = (river: string | undefined, time: number, place: Position) => {
  const water = waters.all().find(({ name }) => name === river);
  const { waterTemp, currentTemp, icon, flow } = measuredAt(time, place, gaugeOn(water?.id));
  return {
    waterTemp: waterTemp === null ? null : String(Math.round(waterTemp)),
    airTemp: String(Math.round(currentTemp)),
    weatherIcon: icon,
    flowAmount: flow,
    flowUnit: flow === null ? null : 'cfs',
  };
};

const observation = (number: number, site: number, daysAgo: number): Observation => {
  const { Code, River, Longitude, Latitude } = samplingSites[site]!;
  const taken = Date.now() - daysAgo * DAY;
  const time = String(taken);
  return {
    id: String(810_000 + number),
    uuid: sampleUuid('13', number),
    owner: sampleUser().uuid,
    createdBy: sampleUser().id,
    createdOn: time,
    date: time,
    title: River,
    divoLocationCode: Code,
    geom: { type: 'Point', coordinates: [Longitude, Latitude] },
    bottleNumber: String(100 + number),
    waterClarity: '2',
    ...measuredOn(River, taken, [Longitude, Latitude]),
    algaeLevel: '3',
    algaeColors: ['Green'],
    grainSize: 'Cobble',
    fishCaught: '0',
    fishSeen: '4',
    hatches: ['Midges'],
    concerns: ['Trash', 'An old fence in the water'],
    fishHabitats: ['Cut Bank'],
    smells: [],
    notes: 'Clear water, many fish under the far bank.',
    images: [
      { uuid: image(number, 0), uri: `/pictures/river-site-${number}.png`, caption: 'Looking upstream' },
      { uuid: image(number, 1), uri: `/pictures/bank-${number}.png`, caption: null, subType: 'concerns' },
    ],
  };
};

const image = (number: number, last: number) => sampleUuid('14', number * 10 + last);

export const conservationObservations = new Collection<Observation>('observation', () => [
  { ...observation(1, 0, 4), groupId: 'first-place' },
  {
    ...observation(2, 0, 34),
    groupId: 'first-place',
    waterClarity: '3',
    fishSeen: '1',
    concerns: ['Trash'],
    notes: 'Cloudy after a day of rain. The gravel by the bridge has moved.',
  },
  {
    ...observation(3, 1, 9),
    fishSeen: '11',
    concerns: [],
    notes: 'A dozen fish in the pool below the bend, and no litter at all.',
  },
  // From the older form, with its own words and a single picture.
  {
    ...observation(4, 2, 800),
    date: null,
    title: 'Under the old bridge',
    divoLocationCode: null,
    algaeColors: null,
    algaeColor: 'lightGreen',
    riverWidth: '40',
    waterDepth: '2.5',
    grainSize: 'cobble',
    hatches: ['mayflies'],
    flowAmount: null,
    flowUnit: null,
    imageUri: '/pictures/river-old-bridge.png',
    images: [],
  },
]);
