import type { ApolloClient } from '@apollo/client';
import type { UnitSystem } from '@libs/common/format/measures';
import { qmAmpli } from '@libs/data-access/ampli';
import {
  fetchClosestWater,
  fetchGaugeReadings,
  fetchPastFlowSites,
  fetchPastWeather,
} from '@libs/data-access/pastConditions';

import { handleError } from '@/account/model/handleError';

import {
  type Fields,
  hasUsablePrimaryMetrics,
  noFlow,
  noReadings,
  normalizeFlowData,
  weatherFields,
} from './conditionFields';
import { type CatchForm, setFields } from './JournalFormProvider';
import type { FieldName, JournalFormValues as Values } from './journalFormSchema';

const kinds = ['fetchingRiver', 'fetchingWeather', 'fetchingFlow'] as const;
type Kind = (typeof kinds)[number];
export type Fetching = Record<Kind, boolean>;

interface Run {
  values: Values;
  isStale: () => boolean;
  /** Leaves alone what the user has changed since the run began: without a signal that can be hours ago. */
  write: (fields: Fields) => void;
}

/** A unit is written with its value, or not at all. */
const valueOfUnit: Partial<Record<FieldName, FieldName>> = {
  flowUnit: 'flowAmount',
  temperatureUnit: 'temperature',
  waterTemperatureUnit: 'waterTemperature',
};

/** What each look-up depends on. */
const inputsOf = ({
  latitude,
  longitude,
  dateObject,
  bodyOfWaterId,
  flowSiteId,
}: Values): Record<Kind, string> => ({
  fetchingRiver: [latitude, longitude].join(),
  fetchingWeather: [latitude, longitude, Number(dateObject)].join(),
  fetchingFlow: [latitude, longitude, Number(dateObject), bodyOfWaterId, flowSiteId].join(),
});

const placeOf = ({ latitude, longitude }: Values) =>
  latitude && longitude ? { latitude, longitude } : undefined;

/** Gives nothing for a failure. */
export const orNothing = (error: Error) => void handleError(error);

interface Options {
  form: CatchForm;
  client: ApolloClient;
  system: UnitSystem;
  onFetching: (flags: Partial<Fetching>) => void;
}

/** Fills in water, weather and flow whenever a catch's place or time changes. Only the newest run of each writes. */
export class AutoFill {
  private readonly options: Options;
  private seen: Record<Kind, string>;
  private runs: Partial<Record<Kind, Run>> = {};
  /** Of a saved catch or a bulk entry, for as long as the form shows the flow that it came with. */
  private own?: Values;

  constructor(options: Options) {
    this.options = options;
    this.seen = inputsOf(options.form.getValues());
  }

  /** Returns the function that ends it. */
  watch() {
    const unsubscribe = this.options.form.subscribe({
      formState: { values: true },
      // Fields that are set together count as one change.
      callback: () => void Promise.resolve().then(() => this.check()),
    });
    return () => {
      unsubscribe();
      this.runs = {};
    };
  }

  /** The form now shows a catch that has its conditions: nothing is looked up until the user changes it. */
  keepValues() {
    this.own = { ...this.options.form.getValues() };
    this.seen = inputsOf(this.own);
    for (const kind of kinds) this.end(kind);
  }

  /** Weather and flow once more, at the user's wish. */
  refresh() {
    void this.start('fetchingWeather', (run) => this.weather(run));
    void this.start('fetchingFlow', (run) => this.refreshFlow(run));
  }

  private check() {
    const values = this.options.form.getValues();
    const [before, now] = [this.seen, inputsOf(values)];
    this.seen = now;
    const [place, time, flow] = kinds.map((kind) => before[kind] !== now[kind]);
    if (place) void this.start('fetchingRiver', (run) => this.water(run));
    if (time) void this.start('fetchingWeather', (run) => this.weather(run));
    if (!flow || this.hasOwnFlow(values)) return;
    this.own = undefined;
    void this.start('fetchingFlow', (run) => this.flow(run));
  }

  /** Another station alone doesn't replace the flow of a saved catch. */
  private hasOwnFlow(values: Values) {
    const { own } = this;
    if (!own) return false;
    return inputsOf(own).fetchingFlow === inputsOf({ ...values, flowSiteId: own.flowSiteId }).fetchingFlow;
  }

  private end(kind: Kind) {
    this.runs[kind] = undefined;
    this.options.onFetching({ [kind]: false });
  }

  private async start(kind: Kind, lookUp: (run: Run) => Promise<void>) {
    const { form, onFetching } = this.options;
    const known = { ...form.getValues() };
    const isUntouched = (name: FieldName) => Object.is(form.getValues(name), known[name]);
    const run: Run = {
      values: { ...known },
      isStale: () => this.runs[kind] !== run,
      write: (fields) => {
        if (run.isStale()) return;
        const free = Object.fromEntries(
          Object.entries(fields).filter(([name]) =>
            isUntouched(valueOfUnit[name as FieldName] ?? (name as FieldName)),
          ),
        );
        setFields(form, free);
        Object.assign(known, free);
      },
    };
    this.runs[kind] = run;
    onFetching({ [kind]: true });
    await lookUp(run).finally(() => !run.isStale() && this.end(kind));
  }

  private async water({ values, write, isStale }: Run) {
    const place = placeOf(values);
    if (!place) return;
    const water = await fetchClosestWater(this.options.client, place).catch(orNothing);
    if (isStale()) return;
    write({ bodyOfWaterId: water?.id?.toString() ?? '', river: water?.name ?? '' });
    if (water)
      qmAmpli.journalEntryAutopopulatedWaterbody({ waterbody_id: water.id, waterbody_name: water.name });
  }

  private async weather({ values, write, isStale }: Run) {
    const place = placeOf(values);
    if (!place || !values.dateObject) return;
    const weather = await fetchPastWeather(this.options.client, place, values.dateObject).catch(orNothing);
    if (!weather || isStale()) return;
    const fields = weatherFields(weather, this.options.system);
    write(fields);
    qmAmpli.journalEntryAutopopulatedWeather({
      weather: `${weather.currentTemp ?? ''}°F ${fields.weatherIcon}`,
    });
  }

  /** By the station, or else by the water's first one. Naming that starts the next run, which asks it. */
  private async flow(run: Run) {
    if (await this.flowByStation(run)) return;
    if (!run.isStale() && !(await this.flowByWater(run))) run.write(noFlow);
  }

  private async refreshFlow(run: Run) {
    if (run.values.flowSiteId) await this.flowByStation(run);
    else if (run.values.bodyOfWaterId && !(await this.flowByWater(run))) run.write(noFlow);
  }

  private async flowByStation(run: Run) {
    const { flowSiteId, dateObject } = run.values;
    if (!flowSiteId || !dateObject) return false;
    const readings = await fetchGaugeReadings(this.options.client, flowSiteId, dateObject).catch(
      (error: Error) => {
        run.write(noReadings);
        return orNothing(error);
      },
    );
    const fields = normalizeFlowData(readings, this.options.system);
    if (hasUsablePrimaryMetrics(fields)) this.applyFlow(run, fields);
    return hasUsablePrimaryMetrics(fields);
  }

  private async flowByWater(run: Run) {
    const { bodyOfWaterId, dateObject } = run.values;
    const place = placeOf(run.values);
    if (!place || !bodyOfWaterId || !dateObject) return false;
    const stations = await fetchPastFlowSites(this.options.client, bodyOfWaterId, place, dateObject).catch(
      orNothing,
    );
    if (stations?.[0]) this.applyFlow(run, normalizeFlowData(stations[0], this.options.system));
    return !!stations?.[0];
  }

  private applyFlow({ write, isStale }: Run, fields: Fields) {
    write(fields);
    if (fields.flowAmount && !isStale())
      qmAmpli.journalEntryAutopopulatedFlow({ flow: `${fields.flowAmount} ${fields.flowUnit}` });
  }
}
