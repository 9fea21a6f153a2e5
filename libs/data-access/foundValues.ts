// Which values of a form a look-up may write. What the user has entered or emptied is theirs, and stays.

/** A value comes first, then what means nothing without it, such as its unit. */
type Groups<Values> = readonly (readonly [keyof Values, ...(keyof Values)[]])[];

const isEmpty = (value: unknown) => value == null || value === '';
const isSame = (one: unknown, other: unknown) => one === other || (isEmpty(one) && isEmpty(other));

/** Returns what is to change, for the form to set. Only the first field of a group decides about it. */
export const createFoundValues = <Values extends object>(groups: Groups<Values>) => {
  /** What stood there when the form opened, or what a look-up wrote last. */
  let known: Partial<Values> = {};
  /** The user's from an earlier opening. */
  let entered = new Set<unknown>();
  /** The place, the time or the water for which a look-up found a value. */
  let foundFor: { [Name in keyof Values]?: unknown } = {};

  const isOwn = (now: Partial<Values>, [first, ...others]: Groups<Values>[number]) =>
    entered.has(first) ||
    !isSame(now[first], known[first]) ||
    (!isEmpty(now[first]) && others.some((name) => !isSame(now[name], known[name])));

  /** A form may hold only some of the fields. */
  const write = (now: Partial<Values>, found: Partial<Values>, chosen: Groups<Values>, about?: unknown) => {
    for (const [first] of chosen) {
      entered.delete(first);
      foundFor[first] = about;
    }
    const names = chosen.flat().filter((name) => name in now && name in found);
    const changes = Object.fromEntries(names.map((name) => [name, found[name]])) as Partial<Values>;
    Object.assign(known, changes);
    return changes;
  };

  return {
    /** The form shows other values, of which `byHand` are the user's. The others were found for `about`, if known. */
    open: (values: Partial<Values>, byHand: readonly unknown[] = [], about?: unknown) => {
      known = { ...values };
      entered = new Set(byHand);
      foundFor = Object.fromEntries(groups.map(([first]) => [first, about])) as typeof foundFor;
    },
    /** For a later opening: the user's own are those that differ from these. */
    known: () => Object.fromEntries(groups.flat().map((name) => [name, known[name]])) as Partial<Values>,
    /** The user's own, by the first field of each group. */
    byHand: (now: Partial<Values>) =>
      groups.filter((group) => isOwn(now, group)).map(([first]) => String(first)),
    /**
     * What is empty in `found` takes back only what was found for something else than `about`. With `wished`, the
     * values when the user asked for this look-up, it also replaces theirs, and takes nothing back.
     */
    take: (now: Partial<Values>, found: Partial<Values>, about: unknown, wished?: Partial<Values>) =>
      write(
        now,
        found,
        groups.filter((group) => {
          const [first] = group;
          if (!(first in found)) return false;
          if (isEmpty(found[first]))
            return !wished && !isOwn(now, group) && ![undefined, about].includes(foundFor[first]);
          return !isOwn(now, group) || (!!wished && isSame(now[first], wished[first]));
        }),
        about,
      ),
    /** Another water: its gauge goes, and the readings that came with it. `nothing` has them empty. */
    leaveGauge: (now: Partial<Values>, gauge: keyof Values, nothing: Partial<Values>) =>
      write(
        now,
        nothing,
        groups.filter(
          (group) =>
            group[0] in nothing &&
            (group[0] === gauge || (!isOwn(now, group) && (!isEmpty(now[gauge]) || !!foundFor[group[0]]))),
        ),
      ),
  };
};

export type FoundValues<Values extends object> = ReturnType<typeof createFoundValues<Values>>;
