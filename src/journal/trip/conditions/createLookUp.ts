import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { errorText } from '@libs/data-access/client/errorText';
import type { Place } from '@libs/data-access/pastConditions';
import { captureException } from '@libs/platform/services/crashReports';
import { isValid } from 'date-fns/isValid';
import { createStore } from 'zustand';

import { parseISOLocal, tripDateToIso } from '@/journal/model/tripDates';

import type { LookUpPoint } from './fetchConditionsAtPoint';
import { type FoundConditions, OPENED } from './JournalConditions';

const RETRY_MS = 1500;

export interface LookUpInputs {
  routeGeom?: { coordinates: number[][] } | null;
  tripDate?: string | null;
  startTime?: string | null;
  endTime?: string | null;
  /** What the trip holds already. */
  existingConditions?: FoundConditions | null;
  closestWaterbodyId?: string | null;
  /** The middle of that water. */
  waterbodyAnchor?: LookUpPoint | null;
  /** The water that the user has linked: its flow counts until the route moves to another river. */
  chosenWater?: { id: string; name: string | null } | null;
  /** Where the route began then, if that was in an earlier opening. */
  linkedAt?: Place;
  /**
   * Whether the place and the time are the server's: if they have changed, another phone did that, and has looked up the
   * conditions. Without it, only the first ones are.
   */
  isSaved?: () => boolean;
}

const readings = [
  'airTemp',
  'weatherPhrase',
  'windSpeed',
  'cloudCover',
  'flowAmount',
  'gageHeight',
  'waterTemp',
] as const;

type FetchAtPoint = (point: LookUpPoint, sampleDay: string, tripDate: string) => Promise<FoundConditions>;

/** The day of the trip's middle. */
const sampleDayOf = (tripDate: string, times: (string | null | undefined)[]) => {
  const moments = times.flatMap((time) => (time ? parseISOLocal(time) : []));
  if (!moments.length || !moments.every(isValid)) return tripDate;
  return tripDateToIso(new Date((moments[0]!.getTime() + moments.at(-1)!.getTime()) / 2));
};

const startOf = ({ routeGeom }: LookUpInputs) => {
  const [longitude, latitude] = routeGeom?.coordinates[0] ?? [];
  return longitude == null || latitude == null ? undefined : { longitude, latitude };
};
const textOf = (start?: Place) => start && `${start.longitude},${start.latitude}`;

/** Nothing while there is too little to ask with. `linkedAt` is where the route began when its water was linked. */
const questionOf = (inputs: LookUpInputs, linkedAt?: Place) => {
  const { tripDate, startTime, endTime, closestWaterbodyId: id } = inputs;
  const { waterbodyAnchor: anchor, chosenWater: chosen } = inputs;
  const begin = startOf(inputs);
  const start = begin && {
    ...begin,
    ...(chosen && { knownBodyOfWaterId: chosen.id, knownBodyOfWaterName: chosen.name }),
    ...(chosen && textOf(linkedAt) !== textOf(begin) && { movedFrom: linkedAt }),
  };
  const points = [start, anchor].filter((point) => !!point);
  if (!tripDate || !(id || points.length)) return undefined;
  const sampleDay = sampleDayOf(tripDate, [startTime, endTime]);
  return {
    /** The middle of the water has yet to come. */
    isWaiting: !!id && !anchor,
    /** The place and the day: the hour alone makes no other weather. */
    about: [textOf(begin) ?? id, sampleDay].join('|'),
    key: [textOf(begin), id && `wb:${id}`, tripDate, startTime, endTime].join('|'),
    points,
    tripDate,
    sampleDay,
  };
};

type Question = NonNullable<ReturnType<typeof questionOf>>;

/** When a trip's conditions are looked up, and which answer counts. One for each opening of a screen. */
export const createLookUp = (fetchAtPoint: FetchAtPoint) => {
  const state = createStore(() => ({
    conditions: null as FoundConditions | null,
    /** The place and the day that they were found for. */
    about: OPENED,
    isLoading: false,
    error: null as string | null,
  }));
  let latest: Question | undefined;
  let inFlight: Question | undefined;
  let first: Question | undefined;
  let considered: Question | undefined;
  /** What the trip holds is that of another place or time. */
  let isOutdated = false;
  let settledKey: string | undefined;
  let linked: { water?: string; at?: Place } | undefined;

  const run = async (question: Question, retried = false): Promise<void> => {
    inFlight = question;
    state.setState({ isLoading: true, error: null });
    try {
      let conditions: FoundConditions = {};
      for (const point of question.points) {
        // The trip's water doesn't stand in for another river, to which its route has moved.
        const { closestWaterbodyId: water } = conditions;
        if (water && water !== point.knownBodyOfWaterId) break;
        conditions = await fetchAtPoint(point, question.sampleDay, question.tripDate);
        if (inFlight !== question) return;
        if (readings.some((field) => conditions[field])) break;
      }
      state.setState({ conditions, about: question.about === first?.about ? OPENED : question.about });
    } catch (error) {
      if (inFlight !== question) return;
      const isServerError = CombinedGraphQLErrors.is(error);
      if (!retried && !isServerError) {
        setTimeout(() => inFlight === question && void run(question, true), RETRY_MS);
        return;
      }
      const message = 'useJournalConditions conditions fetch failed';
      captureException(error, { extra: { message, isServerError, retried } });
      state.setState({ error: errorText(error, 'Failed to load conditions') });
    }
    settledKey = question.key;
    stop();
  };

  /** What is still on its way no longer counts. */
  const stop = () => {
    inFlight = undefined;
    state.setState({ isLoading: false });
  };

  return {
    state,
    stop,
    /** Whether it has yet to consider this place and time. */
    isNew: (inputs: LookUpInputs) => questionOf(inputs, linked?.at)?.key !== considered?.key,
    /** At each change of the inputs. */
    consider: (inputs: LookUpInputs) => {
      const water = inputs.chosenWater?.id;
      linked ??= { water, at: inputs.linkedAt };
      if (water !== linked.water || !linked.at) linked = { water, at: startOf(inputs) };
      const question = questionOf(inputs, linked.at);
      if (question?.key !== considered?.key) {
        considered = question;
        settledKey = undefined;
        isOutdated = !(inputs.isSaved?.() ?? !first);
        if (!isOutdated) first = question;
      }
      first ??= question;
      latest = question?.isWaiting ? undefined : question;
      if (inFlight && inFlight.key === latest?.key) return;
      if (inFlight) stop();
      if (!latest || latest.key === settledKey) return;
      const holdsSome = Object.values(inputs.existingConditions ?? {}).some((value) => value !== null);
      if (isOutdated || !holdsSome) void run(latest);
    },
    refresh: () => void (latest && run({ ...latest })),
  };
};
