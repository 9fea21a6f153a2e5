/** What the filters offer. The label is also what the state keeps. */
export const ACCESS_OPTIONS = ['Boat Ramp', 'Walk-In Access'] as const;
export const AMENITIES_OPTIONS = ['Campsite', 'Gear Shop', 'Lodging', 'Restrooms'] as const;
/** From the easiest up. */
export const RAPIDS_OPTIONS = ['III-', 'III', 'III+', 'IV-', 'IV', 'IV+', 'V-', 'V', 'V+'] as const;

const EASIEST_CLASS = 4;

/** How waters say that they have it: a number above 0, or the value after the "=". */
const attributes: Record<string, string> = {
  'Boat Ramp': 'boat_ramp',
  'Walk-In Access': 'access',
  Campsite: 'campsite',
  'Fly Shop': 'retail',
  'Gear Shop': 'retail',
  Lodging: 'lodging',
  Restrooms: 'amenities',
  ...Object.fromEntries(
    RAPIDS_OPTIONS.map((label, step) => [label, `rapidMaxClass=${EASIEST_CLASS + step}`]),
  ),
};

/** One for each label; empty for a label that nobody knows. */
export const mapUserFriendlyAttributesToApiAttributes = (labels: readonly string[]) =>
  labels.map((label) => attributes[label] ?? '');

/** A class as a condition of its own. Nothing uses it: the filters have theirs from the table above. */
export const formatRapidClassAttribute = (value: number | string) => `maxClass=${value}`;
