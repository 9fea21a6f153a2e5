import {
  fetchClosestWater,
  fetchGaugeReadings,
  fetchPastFlowSites,
  fetchPastWeather,
  type Place,
} from '@libs/data-access/pastConditions';
import { isOnline, onConnectivityChange } from '@libs/platform/network/connectivity';
import type { PickedPhoto } from '@libs/platform/photos/pickers';

import { handleError } from '@/account/model/handleError';
import {
  type Fields,
  noFlow,
  normalizeFlowData,
  weatherFields,
} from '@/journal/catch/form/state/conditionFields';
import type { EntryServices } from '@/journal/catch/form/state/createEntryStore';
import type { JournalFormValues } from '@/journal/catch/form/state/journalFormSchema';
import { startingValues } from '@/journal/catch/form/state/startingValues';

/** A request would wait for a signal, and the whole list with it. */
const whileOnline = <Answer>(ask: () => Promise<Answer>) =>
  new Promise<Answer | undefined>((resolve) => {
    if (!isOnline()) return resolve(undefined);
    const stop = onConnectivityChange(() => !isOnline() && resolve(undefined));
    void ask()
      .catch((error) => void handleError(error))
      .then(resolve)
      .finally(stop);
  });

type Ask = typeof whileOnline;

const waterAndFlow = async (
  ask: Ask,
  { client, system }: EntryServices,
  place: Place,
  time: Date,
): Promise<Fields> => {
  const water = await ask(() => fetchClosestWater(client, place));
  if (!water) return {};
  const fields = { bodyOfWaterId: String(water.id), river: water.name ?? '' };
  const [station] = (await ask(() => fetchPastFlowSites(client, fields.bodyOfWaterId, place, time))) ?? [];
  if (!station) return fields;
  const readings = await ask(() => fetchGaugeReadings(client, station.id, time));
  return { ...fields, ...normalizeFlowData(readings, system), flowSiteId: String(station.id) };
};

/** The form's values for one photo of several. What can't be asked for stays empty, and the entry is outdated. */
export const buildBulkValues = async (services: EntryServices, { place, takenAt }: PickedPhoto) => {
  const bare: JournalFormValues = { ...startingValues(), ...noFlow, dateObject: takenAt ?? new Date() };
  if (!place) return { values: bare, isOutdated: false };
  let isOutdated = false;
  const ask: Ask = async (request) => {
    const answer = await whileOnline(request);
    isOutdated ||= answer === undefined;
    return answer;
  };
  const [weather, water] = await Promise.all([
    ask(() => fetchPastWeather(services.client, place, bare.dateObject)),
    waterAndFlow(ask, services, place, bare.dateObject),
  ]);
  const values: JournalFormValues = {
    ...bare,
    latitude: String(place.latitude),
    longitude: String(place.longitude),
    ...(weather && weatherFields(weather, services.system)),
    ...water,
  };
  return { values, isOutdated };
};
