import { getGeometryAnyFormat } from '@libs/common/geo/readGeometry';

/** What the map's feature of a catch tells about it. */
const shown = [
  'date',
  'dateObject',
  'estimatedLengthBody',
  'estimatedLengthEye',
  'fileName',
  'flow',
  'flowAmount',
  'flowUnit',
  'flyPattern',
  'anglingMethod',
  'gearType',
  'id',
  'isFavorite',
  'isGillmark',
  'lineUsed',
  'location',
  'measuredLength',
  'notes',
  'otherGearNotes',
  'river',
  'size',
  'species',
  'temperature',
  'temperatureUnit',
  'uri',
  'waterClarity',
  'waterClarityFileName',
  'waterClarityUri',
  'waterColumn',
  'waterTemperature',
  'waterTemperatureUnit',
  'weather',
  'weatherIcon',
  'weight',
] as const;

/** One logged catch. The server's catch records fit; its journal entries are trips, and something else. */
export type JournalEntry = Partial<Record<(typeof shown)[number], unknown>>;

const toGeoJSON = (entry: JournalEntry) => ({
  type: 'Feature' as const,
  geometry: { type: 'Point' as const, coordinates: getGeometryAnyFormat(entry.location) },
  properties: {
    name: 'logged catch',
    ...(Object.fromEntries(shown.map((name) => [name, entry[name]])) as JournalEntry),
  },
});

export const JournalEntry = { toGeoJSON };
