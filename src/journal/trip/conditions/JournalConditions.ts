/** The first of each goes with those after it: a unit or an icon means nothing beside another value. */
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

type ConditionField = (typeof groups)[number][number];

/** What a look-up finds, as a trip holds it. */
export type JournalConditions = Record<ConditionField, string | null>;

/** What may be written of a find: nothing that is empty, and nothing over what the user entered. */
export const fillable = (found: JournalConditions, byHand: readonly string[]): Partial<JournalConditions> =>
  Object.fromEntries(
    groups
      .filter(([first]) => found[first] !== null && !byHand.includes(first))
      .flatMap((group) => group.map((field) => [field, found[field]])),
  );

/** The user's own fields after their change. An emptied one is free again, but an unlinked water stays unlinked. */
export const withEntered = (byHand: readonly string[], change: Partial<JournalConditions>) =>
  groups
    .map(([first]) => first)
    .filter((field) =>
      change[field] === undefined
        ? byHand.includes(field)
        : !!change[field] || field === 'closestWaterbodyId',
    );
