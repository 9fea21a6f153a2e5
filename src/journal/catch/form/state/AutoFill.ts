import type { ApolloClient } from '@apollo/client';
import type { UnitSystem } from '@libs/common/format/measures';
import { qmAmpli } from '@libs/data-access/ampli';
import { createFoundValues } from '@libs/data-access/foundValues';
import {
  fetchClosestWater,
  fetchGaugeReadings,
  fetchPastFlowSites,
  fetchPastWeather,
  type Place,
} from '@libs/data-access/pastConditions';

import { handleError } from '@/account/model/handleError';

import {
  type Fields,
  foundGroups,
  hasUsablePrimaryMetrics,
  noFlow,
  noReadings,
  normalizeFlowData,
  weatherFields,
} from './conditionFields';
import { type CatchForm, setFields } from './JournalFormProvider';
import type { JournalFormValues as Values } from './journalFormSchema';

const readingNames = ['flowAmount', 'gageHeight', 'waterTemperature'] as const;
const kinds = ['fetchingRiver', 'fetchingWeather', 'fetchingFlow'] as const;
type Kind = (typeof kinds)[number];
export type Fetching = Record<Kind, boolean>;

interface Run {
  values: Values;
  isStale: () => boolean;
  /**
   * `about` says what was asked, when that isn't all that the look-up depends on. With `replaces`, also over what the
   * user had entered when the run began.
   */
  write: (fields: Fields, options?: { about?: string; replaces?: boolean }) => void;
}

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

/** What readings depend on: where the catch lies doesn't matter to them. */
const readingsOf = ({ dateObject }: Values, gauge?: string | null) => [Number(dateObject), gauge].join();

const placeOf = ({ latitude, longitude }: Values) =>
  latitude && longitude ? { latitude, longitude } : undefined;

/**
 * A look-up finds readings by a gauge, and all else by a place. What a catch holds without them was entered, perhaps
 * in an older version or on another phone.
 */
const surelyEntered = (values: Values) =>
  foundGroups
    .map(([name]) => name)
    .filter((name) => {
      const source = readingNames.some((reading) => reading === name) ? values.flowSiteId : placeOf(values);
      const value = values[name] ?? '';
      return !source && (value !== '' || (name === 'bodyOfWaterId' && !!values.river));
    });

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
  private readonly found = createFoundValues<Values>(foundGroups);
  private seen: Values;
  private runs: Partial<Record<Kind, Run>> = {};
  /** Of a saved catch or a bulk entry, for as long as the form shows the flow that it came with. */
  private own?: Values;
  /** Where the form's water was last compared with the closest one. */
  private waterPlace?: Place;

  constructor(options: Options) {
    this.options = options;
    this.seen = { ...options.form.getValues() };
    this.found.open(this.seen);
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

  /**
   * The form now shows a catch that has its conditions: nothing is looked up until the user changes it. If `byHand`
   * are all that they have entered, a look-up has found the others. What is outdated is looked up at once.
   */
  keepValues(byHand: readonly string[], areAll = false, isOutdated = false) {
    const own = { ...this.options.form.getValues() };
    this.own = this.seen = own;
    this.found.open(
      own,
      [...byHand, ...surelyEntered(own)],
      areAll ? readingsOf(own, own.flowSiteId) : undefined,
    );
    this.waterPlace = placeOf(own);
    for (const kind of kinds) this.end(kind);
    if (!isOutdated) return;
    if (areAll) this.waterPlace = undefined;
    this.own = undefined;
    this.seen = { ...own, latitude: '', longitude: '' };
    this.check();
  }

  /** The fields that the user has filled in or emptied. */
  byHand() {
    return this.found.byHand(this.options.form.getValues());
  }

  /** Something is still being looked up, or waits for a signal. */
  isOutdated() {
    return kinds.some((kind) => this.runs[kind]);
  }

  /** Weather and flow once more, at the user's wish. */
  refresh() {
    void this.start('fetchingWeather', (run) => this.weather(run), true);
    void this.start('fetchingFlow', (run) => this.refreshFlow(run), true);
  }

  private check() {
    const { form } = this.options;
    const before = this.seen;
    const now = form.getValues();
    const { bodyOfWaterId: water, flowSiteId: gauge } = before;
    if (water && water !== now.bodyOfWaterId && gauge === now.flowSiteId)
      setFields(form, this.found.leaveGauge(now, 'flowSiteId', noFlow));
    const values = (this.seen = { ...form.getValues() });
    const [place, time, flow] = kinds.map((kind) => inputsOf(before)[kind] !== inputsOf(values)[kind]);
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

  private async start(kind: Kind, lookUp: (run: Run) => Promise<void>, isWished = false) {
    const { form, onFetching } = this.options;
    const values = { ...form.getValues() };
    const run: Run = {
      values,
      isStale: () => this.runs[kind] !== run,
      write: (fields, { about = inputsOf(values)[kind], replaces = isWished } = {}) => {
        if (run.isStale()) return;
        setFields(form, this.found.take(form.getValues(), fields, about, replaces ? values : undefined));
      },
    };
    this.runs[kind] = run;
    onFetching({ [kind]: true });
    await lookUp(run).finally(() => !run.isStale() && this.end(kind));
  }

  private async water({ values, write, isStale }: Run) {
    const place = placeOf(values);
    const places = place ? [place, this.waterPlace] : [];
    const [water, before] = await Promise.all(
      places.map((at) => at && fetchClosestWater(this.options.client, at).catch(orNothing)),
    );
    if (isStale()) return;
    if (water) this.waterPlace = place;
    const isSame = water?.id === before?.id;
    // What the user chose stays until another one is the closest.
    if (water && isSame && (values.bodyOfWaterId || values.river)) return;
    const fields = { bodyOfWaterId: water?.id?.toString() ?? '', river: water?.name ?? '' };
    write(fields, { replaces: !!water && !!before && !isSame });
    if (water)
      qmAmpli.journalEntryAutopopulatedWaterbody({ waterbody_id: water.id, waterbody_name: water.name });
  }

  private async weather({ values, write, isStale }: Run) {
    const place = placeOf(values);
    const weather =
      place &&
      values.dateObject &&
      (await fetchPastWeather(this.options.client, place, values.dateObject).catch(orNothing));
    const fields = weatherFields(weather ?? {}, this.options.system);
    write(fields);
    if (!weather || isStale()) return;
    qmAmpli.journalEntryAutopopulatedWeather({
      weather: `${weather.currentTemp ?? ''}°F ${fields.weatherIcon}`,
    });
  }

  /** By the station, or else by the water's first one. Naming that starts the next run, which asks it. */
  private async flow(run: Run) {
    if (await this.flowByStation(run)) return;
    // Nobody wants another station's readings beside the one that they chose.
    const isChosen = !!run.values.flowSiteId && this.byHand().includes('flowSiteId');
    if (run.isStale() || (!isChosen && (await this.flowByWater(run)))) return;
    this.writeReadings(run, {}, run.values.flowSiteId);
  }

  private async refreshFlow(run: Run) {
    if (run.values.flowSiteId) await this.flowByStation(run);
    else await this.flowByWater(run);
  }

  private async flowByStation(run: Run) {
    const { flowSiteId, dateObject } = run.values;
    if (!flowSiteId || !dateObject) return false;
    const readings = await fetchGaugeReadings(this.options.client, flowSiteId, dateObject).catch(orNothing);
    const fields = normalizeFlowData(readings, this.options.system);
    if (hasUsablePrimaryMetrics(fields)) this.writeReadings(run, fields, flowSiteId);
    return hasUsablePrimaryMetrics(fields);
  }

  private async flowByWater(run: Run) {
    const { bodyOfWaterId, dateObject } = run.values;
    const place = placeOf(run.values);
    if (!place || !bodyOfWaterId || !dateObject) return false;
    const stations = await fetchPastFlowSites(this.options.client, bodyOfWaterId, place, dateObject).catch(
      orNothing,
    );
    const fields = normalizeFlowData(stations?.[0], this.options.system);
    if (stations?.[0]) this.writeReadings(run, fields, fields.flowSiteId);
    return !!stations?.[0];
  }

  private writeReadings({ values, write, isStale }: Run, fields: Fields, gauge?: string | null) {
    write({ ...noReadings, ...fields }, { about: readingsOf(values, gauge) });
    if (fields.flowAmount && !isStale())
      qmAmpli.journalEntryAutopopulatedFlow({ flow: `${fields.flowAmount} ${fields.flowUnit}` });
  }
}
