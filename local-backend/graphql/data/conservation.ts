import type { ConservationObservation } from '../../generated/resolvers';
import { samplingSites } from '../../sampleData/samplingSites';
import { Collection, type StoredRecord } from '../store';
import { DAY } from './dates';
import { sampleUuid } from './sampleUuid';
import { sampleUser } from './users';

/** `extraNotes` and the like are kept, though nothing asks for them. */
type Observation = ConservationObservation & StoredRecord & { groupId?: string | null };

const observation = (number: number, site: number, daysAgo: number): Observation => {
  const { Code, River, Longitude, Latitude } = samplingSites[site]!;
  const time = String(Date.now() - daysAgo * DAY);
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
    waterTemp: '54',
    airTemp: '68',
    weatherIcon: 'wi wi-day-sunny',
    algaeLevel: '3',
    algaeColors: ['Green'],
    grainSize: 'Cobble',
    fishCaught: '0',
    fishSeen: '4',
    flowAmount: 640,
    flowUnit: 'cfs',
    hatches: ['Caddisflies', 'PMDs'],
    concerns: ['Trash', 'An old fence in the water'],
    fishHabitats: ['Cut Bank'],
    smells: [],
    notes: 'Clear water, many fish under the far bank.',
    images: [
      { uuid: image(number, 0), uri: '/pictures/river.png', caption: 'Looking upstream' },
      { uuid: image(number, 1), uri: '/pictures/hills.png', caption: null, subType: 'concerns' },
    ],
  };
};

const image = (number: number, last: number) => sampleUuid('14', number * 10 + last);

export const conservationObservations = new Collection<Observation>('observation', () => [
  { ...observation(1, 0, 4), groupId: 'first-place' },
  { ...observation(2, 0, 34), groupId: 'first-place' },
  observation(3, 1, 9),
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
    imageUri: '/pictures/canoe.png',
    images: [],
  },
]);
