import {
  fetchClosestWater,
  fetchGaugeReadings,
  fetchPastFlowSites,
  fetchPastWeather,
  type Place,
} from '@libs/data-access/pastConditions';
import { isOnline, onConnectivityChange } from '@libs/platform/network/connectivity';
import type { PickedPhoto } from '@libs/platform/photos/pickers';

import {
  type Fields,
  noFlow,
  normalizeFlowData,
  weatherFields,
} from '@/journal/catch/form/state/conditionFields';
import { orNothing } from '@/journal/catch/form/state/conditionLookUps';
import type { EntryServices } from '@/journal/catch/form/state/createEntryStore';
import type { JournalFormValues } from '@/journal/catch/form/state/journalFormSchema';
import { startingValues } from '@/journal/catch/form/state/startingValues';

/** A request would wait for a signal, and the whole list with it. */
const whileOnline = <Answer>(ask: () => Promise<Answer>) =>
  new Promise<Answer | undefined>((resolve) => {
    if (!isOnline()) return resolve(undefined);
    const stop = onConnectivityChange(() => !isOnline() && resolve(undefined));
    void ask().catch(orNothing).then(resolve).finally(stop);
  });

const waterAndFlow = async ({ client, system }: EntryServices, place: Place, time: Date): Promise<Fields> => {
  const water = await whileOnline(() => fetchClosestWater(client, place));
  if (!water) return {};
  const fields = { bodyOfWaterId: String(water.id), river: water.name ?? '' };
  const [station] =
    (await whileOnline(() => fetchPastFlowSites(client, fields.bodyOfWaterId, place, time))) ?? [];
  if (!station) return fields;
  const readings = await whileOnline(() => fetchGaugeReadings(client, station.id, time));
  return { ...fields, ...normalizeFlowData(readings, system), flowSiteId: String(station.id) };
};

/** The form's values for one photo of several. What can't be looked up stays empty. */
export const buildBulkValues = async (
  services: EntryServices,
  { place, takenAt }: PickedPhoto,
): Promise<JournalFormValues> => {
  const bare = { ...startingValues(), ...noFlow, dateObject: takenAt ?? new Date() };
  if (!place) return bare;
  const [weather, water] = await Promise.all([
    whileOnline(() => fetchPastWeather(services.client, place, bare.dateObject)),
    waterAndFlow(services, place, bare.dateObject),
  ]);
  return {
    ...bare,
    latitude: String(place.latitude),
    longitude: String(place.longitude),
    ...(weather && weatherFields(weather, services.system)),
    ...water,
  };
};
