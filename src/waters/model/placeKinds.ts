/** What the server keeps of a water beyond its own fields: counts of places, and some texts. */
export type WaterAttributes = Record<string, unknown> | null | undefined;

interface PlaceKind {
  key: string;
  /** Where the server counts this kind; the first with a count holds. */
  attributeKey: string | readonly string[];
  label: string;
  singularLabel: string;
  pluralLabel: string;
  priority: number;
}

/** The kinds of places that a water's overview names, the most important first. */
export const POI_TYPE_CONFIG: readonly PlaceKind[] = (
  [
    ['access', 'access', 'Paddling Access Points', 'access point', 'access points'],
    ['boatRamp', 'boatRamp', 'Boat Ramps', 'boat ramp', 'boat ramps'],
    ['flowStation', 'flowSite', 'Flow Stations', 'flow station', 'flow stations'],
    ['campsite', 'campsite', 'Campsites', 'campsite', 'campsites'],
    ['parking', 'parking', 'Parking', 'parking area', 'parking areas'],
    ['lodging', 'lodging', 'Lodging', 'lodging option', 'lodging options'],
    ['restroom', 'restroom', 'Restrooms', 'restroom', 'restrooms'],
    ['shop', ['shop', 'retail'], 'Shops', 'shop', 'shops'],
    ['hazard', 'hazard', 'Hazards', 'hazard', 'hazards'],
    ['rapids', ['rapids', 'rapidCount'], 'Rapids', 'rapid', 'rapids'],
    ['dam', 'dam', 'Dams', 'dam', 'dams'],
    ['pier', 'pier', 'Piers', 'pier', 'piers'],
    ['accessibility', 'accessibility', 'Accessibility', 'accessibility feature', 'accessibility features'],
    ['shuttle', 'shuttle', 'Shuttles', 'shuttle', 'shuttles'],
  ] as const
).map(([key, attributeKey, label, singularLabel, pluralLabel], index) => ({
  key,
  attributeKey,
  label,
  singularLabel,
  pluralLabel,
  priority: index + 1,
}));

/** Gauges are looked up in a list of their own. */
export const FLOW_STATION_TYPE_ID = 13;
/** The server's ids of kinds of places. */
export const POI_TYPE_ID_TO_KEY: Readonly<Record<number, string>> = {
  1: 'restroom',
  2: 'boatRamp',
  3: 'access',
  4: 'parking',
  5: 'lodging',
  6: 'bridge',
  7: 'campsite',
  8: 'dam',
  9: 'miscellaneous',
  10: 'lodging',
  11: 'shop',
  12: 'hazard',
  13: 'flowStation',
  14: 'accessibility',
  15: 'rapids',
  16: 'conservationSite',
  17: 'waterfall',
  18: 'lakeCentroid',
  19: 'divoPoi',
};

export const getPoiKeyFromTypeId = (typeId: string | number | null | undefined) =>
  POI_TYPE_ID_TO_KEY[Number(typeId ?? 0)] ?? null;

/** Some counts arrive as texts. */
export const parseCount = (value: unknown) => {
  const count = typeof value === 'string' ? Number.parseInt(value, 10) : value;
  return typeof count === 'number' && !Number.isNaN(count) ? count : 0;
};

export const getPoiCount = (
  attributes: WaterAttributes,
  { attributeKey }: Pick<PlaceKind, 'attributeKey'>,
) => {
  const counts = [attributeKey].flat().map((key) => parseCount(attributes?.[key]));
  return counts.find((count) => count > 0) ?? 0;
};

export type CountedKind = PlaceKind & { count: number };

/** The kinds that there are any of, the most important first. */
export const topKinds = (countOf: (kind: PlaceKind) => number, limit = 3): CountedKind[] =>
  POI_TYPE_CONFIG.map((kind) => ({ ...kind, count: countOf(kind) }))
    .filter(({ count }) => count > 0)
    .slice(0, limit);

export const getTopPoiCounts = (attributes: WaterAttributes, limit?: number) =>
  topKinds((kind) => getPoiCount(attributes, kind), limit);

const rowLabels: [key: string, label?: string, singularLabel?: string][] = [
  ['access'],
  ['boatRamp'],
  ['flowStation'],
  ['campsite'],
  ['lodging', 'Lodging', 'lodging'],
  ['restroom'],
  ['parking'],
  ['shop'],
  ['dam'],
  ['pier'],
  ['hazard'],
  ['rapids'],
  ['accessibility', 'ADA Access', 'accessible point'],
  ['shuttle', 'Shuttle Stops', 'shuttle stop'],
];

/** The rows of the list of all places, which has an order and some words of its own. */
export const accessRows = rowLabels.map(([key, label, singularLabel]) => {
  const kind = POI_TYPE_CONFIG.find((each) => each.key === key)!;
  return { ...kind, label: label ?? kind.label, singularLabel: singularLabel ?? kind.singularLabel };
});

/** In the total, and in the list of all places, the first name that holds anything counts, be it the text "0". */
export const countKind = (attributes: WaterAttributes, { attributeKey }: Pick<PlaceKind, 'attributeKey'>) => {
  const [first = '', second = first] = [attributeKey].flat();
  return parseCount(attributes?.[attributes[first] ? first : second]);
};

export const calculateTotalPoiCount = (attributes: WaterAttributes) =>
  POI_TYPE_CONFIG.reduce((total, kind) => total + countKind(attributes, kind), 0);

/** Places by the keys of their kinds, each group in the order of the list. */
export const groupByKind = <Place extends { pointOfInterestTypeId?: string | number | null }>(
  places: readonly Place[],
) => {
  const groups = new Map<string, Place[]>();
  for (const place of places) {
    const key = getPoiKeyFromTypeId(place.pointOfInterestTypeId);
    if (!key) continue;
    const group = groups.get(key);
    if (group) group.push(place);
    else groups.set(key, [place]);
  }
  return groups;
};
