import { createFoundValues, type FoundValues } from '@libs/data-access/foundValues';

/** The place and the day of a trip as it was opened. */
export const OPENED = 'opened';

const groups = [
  ['closestWaterbodyId', 'closestWaterbodyName'],
  ['flowAmount', 'flowUnit'],
  ['airTemp'],
  ['weatherPhrase', 'weatherIcon'],
  ['windSpeed'],
  ['windDirection'],
  ['cloudCover'],
  ['gageHeight'],
  ['waterTemp', 'waterTempUnit'],
  ['flowSiteId'],
] as const;

/** As a trip holds them. */
export type JournalConditions = Record<(typeof groups)[number][number], string | null>;

/** What a look-up found. What it couldn't ask for is missing. */
export type FoundConditions = Partial<JournalConditions>;

/** The flow couldn't be asked for. It is made up for at the trip's next opening. */
export const lacksFlow = (found: FoundConditions | null) => !!found && !('flowAmount' in found);

const noFlow = {
  flowAmount: null,
  flowUnit: null,
  gageHeight: null,
  waterTemp: null,
  waterTempUnit: null,
  flowSiteId: null,
};

/**
 * What a trip without a place holds was entered, perhaps on another phone. If a place was taken away from it, what has
 * come with a gauge or a weather icon may be a find of then: users enter neither.
 */
export const enteredWithoutPlace = (trip: FoundConditions & { routes: unknown[] }) =>
  trip.routes.length || trip.closestWaterbodyId
    ? []
    : groups
        .map(([first]) => first)
        .filter((first) => trip[first] && !trip[first in noFlow ? 'flowSiteId' : 'weatherIcon']);

/**
 * For one opening of a trip. `byHand` are the fields that the user has entered or emptied before. If those are all, a
 * look-up has found the others.
 */
export const createTripFinds = (trip: FoundConditions, byHand: readonly string[], areAll = false) => {
  const finds = createFoundValues<JournalConditions>(groups);
  finds.open(trip, byHand, areAll ? OPENED : undefined);
  return finds;
};

export type TripFinds = FoundValues<JournalConditions>;

/** The water that the user has linked. */
export const chosenWaterOf = (finds: TripFinds, trip: FoundConditions) =>
  trip.closestWaterbodyId && finds.byHand(trip).includes('closestWaterbodyId')
    ? { id: trip.closestWaterbodyId, name: trip.closestWaterbodyName ?? null }
    : null;

/** Whether the user's edits hold what a look-up has found, for a place or a time that they may since have taken back. */
export const holdsFind = (finds: TripFinds, trip: FoundConditions, edits: object) => {
  const own = finds.byHand(trip);
  return groups.some(([first]) => first in edits && !own.includes(first));
};

/** What changes when the user links a water: the gauge of the one before goes, with its readings. */
export const linkWater = (
  finds: TripFinds,
  trip: FoundConditions,
  id: string | null,
  name: string | null,
) => ({
  closestWaterbodyId: id,
  closestWaterbodyName: name,
  ...(id && id !== trip.closestWaterbodyId && finds.leaveGauge(trip, 'flowSiteId', noFlow)),
});

/** What changes by a look-up, which was about that place and day. */
export const takeFind = (
  finds: TripFinds,
  trip: FoundConditions,
  found: FoundConditions,
  about: string,
): FoundConditions => {
  const { closestWaterbodyId: id, closestWaterbodyName: name = null } = found;
  const isElsewhere = trip.closestWaterbodyId && id && trip.closestWaterbodyId !== id;
  const left = isElsewhere && {
    ...finds.leaveGauge(trip, 'flowSiteId', noFlow),
    // A linked water, too: another one is found only once the route has come to another river.
    ...finds.take(trip, { closestWaterbodyId: id, closestWaterbodyName: name }, about, trip),
  };
  const now = { ...trip, ...left };
  const part = (isFlow: boolean): FoundConditions =>
    Object.fromEntries(Object.entries(found).filter(([field]) => field in noFlow === isFlow));
  // The flow may be that of another water at the same place, so each find of it is about something else.
  return { ...left, ...finds.take(now, part(false), about), ...finds.take(now, part(true), found) };
};
