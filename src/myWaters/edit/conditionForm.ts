import { isFiniteNumber, withDecimalPoint } from '@libs/common/format/numbers';
import {
  cToF,
  fToC,
  inHgToMbar,
  inToMm,
  kmhToMph,
  kmToMi,
  mbarToInHg,
  miToKm,
  mmToIn,
  mphToKmh,
  type UnitSystem,
} from '@libs/common/units';
import { ConditionType } from '@libs/data-access/generated/graphql';
import { randomId } from '@libs/platform/randomId';
import { z } from 'zod';

import type { FollowedCondition } from '@/myWaters/model/items';

const same = (value: number) => value;

const rows = [
  [ConditionType.Temperature, 'Temperature', '°F', '°C', fToC, cToF],
  [ConditionType.Precipitation, 'Precipitation', 'in', 'mm', inToMm, mmToIn],
  [ConditionType.WindSpeed, 'Wind Speed', 'mph', 'km/h', mphToKmh, kmhToMph],
  [ConditionType.BarometricPressure, 'Barometric Pressure', 'inHg', 'mbar', inHgToMbar, mbarToInHg],
  [ConditionType.Humidity, 'Humidity', '%', '%', same, same],
  [ConditionType.Visibility, 'Visibility', 'mi', 'km', miToKm, kmToMi],
] as const;

/** The weather that a user can call ideal. It is stored in imperial units. */
export const getIdealConditionsConfig = (system: UnitSystem) =>
  rows.map(([type, title, imperial, metric, toDisplay, toCanonical]) =>
    system === 'metric'
      ? { type, title, unit: metric, toDisplay, toCanonical }
      : { type, title, unit: imperial, toDisplay: same, toCanonical: same },
  );

type Config = ReturnType<typeof getIdealConditionsConfig>;

const problemOf = ({ from, to }: { from: string; to: string }) => {
  if (from === '' && to === '') return undefined;
  if (from === '' || to === '') return "Both 'from' and 'to' values must be provided";
  return [from, to].every((text) => isFiniteNumber(withDecimalPoint(text)))
    ? undefined
    : 'Both values must be numbers';
};

export const conditionSchema = z.object({
  waterName: z.string().min(1, 'Water name is required'),
  name: z.string().min(1, 'Condition name is required'),
  idealConditions: z.array(
    z.object({ from: z.string(), to: z.string() }).superRefine((range, context) => {
      const message = problemOf(range);
      if (message) context.addIssue({ code: 'custom', path: ['from'], message });
    }),
  ),
});

/** Its ranges stand in the order of the rows, in the user's units. */
export type ConditionValues = z.infer<typeof conditionSchema>;

export const storedIdeal = ({ idealConditions }: FollowedCondition, type: ConditionType) =>
  idealConditions?.find((ideal) => ideal?.conditionType === type);

const formatDisplay = (stored: number | null | undefined, toDisplay: (value: number) => number) =>
  typeof stored === 'number' ? toDisplay(stored).toFixed(1).replace(/\.0$/, '') : '';

export const valuesOf = (condition: FollowedCondition, config: Config): ConditionValues => ({
  waterName: condition.waterName ?? '',
  name: condition.name ?? '',
  idealConditions: config.map(({ type, toDisplay }) => {
    const { from, to } = storedIdeal(condition, type) ?? {};
    return { from: formatDisplay(from, toDisplay), to: formatDisplay(to, toDisplay) };
  }),
});

export const inputOf = (values: ConditionValues, condition: FollowedCondition, config: Config) => ({
  waterName: values.waterName,
  name: values.name,
  order: condition.order,
  idealConditions: config.flatMap(({ type, toCanonical }, index) => {
    const { from, to } = values.idealConditions[index]!;
    if (from === '') return [];
    const stored = (text: string) => toCanonical(Number(withDecimalPoint(text)));
    return {
      uuid: storedIdeal(condition, type)?.uuid ?? randomId(),
      conditionType: type,
      from: stored(from),
      to: stored(to),
    };
  }),
});
