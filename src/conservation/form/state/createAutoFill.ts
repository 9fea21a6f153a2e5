import type { ApolloClient } from '@apollo/client';
import { cToF } from '@libs/common/format/conversions';
import { toFiniteNumber } from '@libs/common/format/numbers';
import { getIconFromPhrase } from '@libs/common/format/weather';
import { qmAmpli } from '@libs/data-access/ampli';
import { createFoundValues } from '@libs/data-access/foundValues';
import {
  fetchClosestWater,
  fetchGaugeReadings,
  fetchPastFlowSites,
  fetchPastWeather,
  type Place,
} from '@libs/data-access/pastConditions';

import { flowValues, type ObservationValues } from '@/conservation/model/formValues';
import type { Organization } from '@/conservation/model/observation';

export type Condition = 'weather' | 'flow';

const groups = [
  ['airTemp'],
  ['weatherIcon'],
  ['flowAmount', 'flowUnit'],
  ['waterTemperature', 'waterTemperatureUnit'],
] as const;
/** What look-ups fill in. */
export const foundFields: readonly string[] = groups.flat();
type Answer = Partial<Record<(typeof groups)[number][number], string>>;

const nothing: Record<Condition, Answer> = {
  weather: { airTemp: '', weatherIcon: '' },
  flow: { ...flowValues(null), waterTemperature: '', waterTemperatureUnit: '' },
};

interface Options {
  client: ApolloClient;
  organization: Organization;
  get: () => ObservationValues;
  set: (values: Partial<ObservationValues>) => void;
  onBusy: (condition: Condition, isBusy: boolean) => void;
  /** What no look-up replaces by itself; all of a saved observation. */
  byHand?: readonly string[] | 'all';
}

/** Fills in the weather and the flow of a form's place and time. */
export const createAutoFill = ({ client, organization, get, set, onBusy, byHand }: Options) => {
  const found = createFoundValues<ObservationValues>(groups);
  found.open(get(), byHand === 'all' ? groups.flat() : byHand);
  const latest: Partial<Record<Condition, object>> = {};
  const failed = new Set<Condition>();

  const askGauge = async (id: string, date: Date): Promise<Answer | undefined> => {
    const readings = await fetchGaugeReadings(client, id, date);
    if (!readings) return undefined;
    const flow = flowValues(toFiniteNumber(readings.flow?.amount) || null, readings.flow?.unit);
    if (flow.flowAmount)
      qmAmpli.conservationSubmissionAutopopulatedFlow({ flow: flow.flowAmount, organization });
    const { amount, unit } = readings.temperature ?? {};
    const celsius = unit === 'deg C' ? toFiniteNumber(amount) : null;
    const waterTemperature = celsius === null ? String(amount ?? '') : cToF(celsius).toFixed(1);
    return { ...flow, waterTemperature, waterTemperatureUnit: waterTemperature && '°F' };
  };

  const ask: Record<Condition, (place: Place, date: Date) => Promise<Answer | undefined>> = {
    weather: async (place, date) => {
      const weather = await fetchPastWeather(client, place, date);
      if (!weather) return undefined;
      const airTemp = String(weather.currentTemp ?? '');
      const weatherIcon = getIconFromPhrase(weather.phrase ?? '');
      qmAmpli.conservationSubmissionAutopopulatedWeather({
        weather: `${airTemp}°F ${weatherIcon}`,
        organization,
      });
      return { airTemp, weatherIcon };
    },
    flow: async (place, date) => {
      const water = await fetchClosestWater(client, place);
      if (!water) return undefined;
      qmAmpli.conservationSubmissionAutopopulatedWaterbody({
        waterbody_id: Number(water.id),
        waterbody_name: water.name ?? '',
        organization,
      });
      const [site] = await fetchPastFlowSites(client, water.id, place, date);
      if (!site) return undefined;
      const flow = flowValues(toFiniteNumber(site.flow?.amount), site.flow?.unit);
      qmAmpli.conservationSubmissionAutopopulatedFlow({ flow: flow.flowAmount, organization });
      return flow;
    },
  };

  const lookUp = async (condition: Condition, { overwrites = false } = {}) => {
    const asked = { ...get() };
    const { latitude, longitude, date } = asked;
    const gauge = condition === 'flow' && asked.flowSiteId;
    if (!gauge && (!latitude || !longitude)) return;
    latest[condition] = asked;
    failed.delete(condition);
    onBusy(condition, true);
    const request = gauge ? askGauge(gauge, date) : ask[condition]({ latitude, longitude }, date);
    const answer = await request.catch((error) => {
      console.warn(`The ${condition} could not be looked up:`, error);
      return null;
    });
    if (latest[condition] !== asked) return; // for an earlier place or time
    onBusy(condition, false);
    // Nobody knows what there is, so nothing is taken back.
    if (answer === null) return void failed.add(condition);
    const about = [latitude, longitude, gauge, date.getTime()].join();
    set(found.take(get(), { ...nothing[condition], ...answer }, about, overwrites ? asked : undefined));
  };

  return {
    lookUp,
    /** Once more what couldn't be asked for. */
    retry: () => failed.forEach((condition) => void lookUp(condition)),
    /** The fields that the user has filled in or emptied. */
    byHand: () => found.byHand(get()),
    /** Drops the answers that are still to come. */
    stop: () => Object.assign(latest, { weather: undefined, flow: undefined }),
  };
};
