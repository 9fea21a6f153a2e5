import { createFoundValues } from '@libs/data-access/foundValues';
import type { Place } from '@libs/data-access/pastConditions';

import { foundGroups, noFlow, noReadings } from './conditionFields';
import {
  lookUpFlow,
  lookUpWater,
  lookUpWeather,
  placeOf,
  readingsOf,
  refreshFlow,
  type Run,
} from './conditionLookUps';
import { type CatchForm, setFields } from './JournalFormProvider';
import type { JournalFormValues as Values } from './journalFormSchema';

const kinds = ['fetchingRiver', 'fetchingWeather', 'fetchingFlow'] as const;
type Kind = (typeof kinds)[number];
export type Fetching = Record<Kind, boolean>;

/** What each look-up depends on. */
const inputsOf = ({ latitude, longitude, dateObject, bodyOfWaterId, flowSiteId }: Values) => ({
  fetchingRiver: [latitude, longitude].join(),
  fetchingWeather: [latitude, longitude, Number(dateObject)].join(),
  fetchingFlow: [latitude, longitude, Number(dateObject), bodyOfWaterId, flowSiteId].join(),
});

/**
 * A look-up finds readings by a gauge, and all else by a place. What a catch holds without them was entered, perhaps
 * in an older version or on another phone.
 */
const surelyEntered = (values: Values) =>
  foundGroups
    .map(([name]) => name)
    .filter((name) => {
      const source = name in noReadings ? values.flowSiteId : placeOf(values);
      const value = values[name] ?? '';
      return !source && (value !== '' || (name === 'bodyOfWaterId' && !!values.river));
    });

interface Options extends Pick<Run, 'client' | 'system'> {
  form: CatchForm;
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
    const foundFor = areAll ? readingsOf(own, own.flowSiteId) : undefined;
    this.found.open(own, [...byHand, ...surelyEntered(own)], foundFor);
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
    void this.start('fetchingWeather', lookUpWeather, true);
    void this.start('fetchingFlow', refreshFlow, true);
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
    if (place)
      void this.start('fetchingRiver', async (run) => {
        this.waterPlace = (await lookUpWater(run, this.waterPlace)) ?? this.waterPlace;
      });
    if (time) void this.start('fetchingWeather', lookUpWeather);
    if (!flow || this.hasOwnFlow(values)) return;
    this.own = undefined;
    const isStationChosen = !!values.flowSiteId && this.byHand().includes('flowSiteId');
    void this.start('fetchingFlow', (run) => lookUpFlow(run, isStationChosen));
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

  private async start(kind: Kind, lookUp: (run: Run) => Promise<unknown>, isWished = false) {
    const { form, onFetching, ...services } = this.options;
    const values = { ...form.getValues() };
    const run: Run = {
      ...services,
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
}
