import type { ZuzIzodOrezedadObservation } from '../../generated/resolvers';
import { partnerSites } from '../../sampleData/samplingSites';
import { Collection, type StoredRecord } from '../store';
import { measuredOn } from './conservation';
import { DAY } from './dates';
import { sampleUuid } from './sampleUuid';
import { sampleUser } from './users';

type PartnerObservation = ZuzIzodOrezedadObservation & StoredRecord;

const observation = (
  number: number,
  site: number,
  daysAgo: number,
  known: Partial<PartnerObservation> = {},
): PartnerObservation => {
  const { uuid, name, lat, long } = partnerSites[site]!;
  const taken = Date.now() - daysAgo * DAY;
  const time = String(taken);
  return {
    id: String(820_000 + number),
    uuid: sampleUuid('15', number),
    owner: sampleUser().uuid,
    createdBy: sampleUser().id,
    createdOn: time,
    date: time,
    locationCode: uuid,
    locationName: name,
    geom: { type: 'Point', coordinates: [long, lat] },
    ...measuredOn(name.split(',')[0], taken, [long, lat]),
    waterClarity: 2,
    fishSeen: '7',
    hatcherySpecies: ['Rainbows'],
    nonHatcherySpecies: ['Browns', 'Whitefish'],
    hatches: ['Baetis', 'Other', 'Small black flies'],
    smells: ['None'],
    concerns: ['Trash'],
    reddsPresence: true,
    notes: 'Redds below the riffle.',
    images: [
      {
        uuid: sampleUuid('16', number),
        uri: '/pictures/river-riffle.png',
        caption: 'The riffle',
        subType: 'hatches',
      },
    ],
    ...known,
  };
};

export const partnerObservations = new Collection<PartnerObservation>('observation', () => [
  observation(1, 0, 6, { groupId: 'first-site' }),
  observation(2, 0, 40, { groupId: 'first-site', images: [] }),
  observation(3, 1, 15, { notes: null, flowAmount: null, flowUnit: null, images: [] }),
]);
