import { isFiniteNumber } from '@libs/common/format/numbers';
import { z } from 'zod';

const text = z.string().optional();
const nullableText = z.string().nullish();

const isNumeric = (value?: string | null) => !value || isFiniteNumber(value);
const numericText = (name: string) => text.refine(isNumeric, `${name} must be a number`);

const upTo = (highest: number, name: string) => {
  const error = `${name} must be between 0 and ${highest}`;
  return z.number({ error }).min(0, error).max(highest, error).nullish();
};

/** Values are imperial, apart from the temperatures, whose unit stands beside them. */
export const journalFormSchema = z.object({
  dateObject: z.preprocess(
    (value) => (typeof value === 'string' ? new Date(value) : value),
    z.date({ error: 'Date is required' }),
  ),
  latitude: numericText('Latitude'),
  longitude: numericText('Longitude'),
  river: text,
  bodyOfWaterId: nullableText,
  flowSiteId: nullableText,
  state: nullableText,

  uri: text,
  /** Without a value the measured species is shown; the empty text means that the user wants none. */
  species: text,
  /** Inches. */
  measuredLength: numericText('Measured length'),
  /** Ounces. */
  weight: z.number().nullish(),
  keptOrReleased: text,
  isGillmark: z.boolean().default(false),

  flowAmount: numericText('Flow'),
  flowUnit: text,
  gageHeight: nullableText.refine(isNumeric, 'Height must be a number'),
  waterTemperature: numericText('Water temperature'),
  waterTemperatureUnit: text,
  waterClarity: text,

  temperature: numericText('Temperature'),
  temperatureUnit: text,
  weatherIcon: text,
  windSpeed: nullableText.refine(isNumeric, 'Wind speed must be a number'),
  windDirection: nullableText,
  moonPhase: nullableText,
  humidity: upTo(100, 'Humidity'),
  visibility: upTo(10, 'Visibility'),
  cloudCover: upTo(100, 'Cloud cover'),
  airPressure: z.preprocess(
    (value) => (value === '' || value == null ? null : Number(value)),
    z.number({ error: 'Air pressure must be a number' }).nullable(),
  ),
  airPressureTrend: z.array(z.number().nullable()).nullish(),
  airPressureTrendStatus: nullableText,

  anglingMethod: text,
  gearType: text,
  lineUsed: text,
  otherGearNotes: text,
  waterColumn: z.number().nullish(),
  notes: text,
});

export type JournalFormValues = z.output<typeof journalFormSchema>;
export type FieldName = keyof JournalFormValues;
